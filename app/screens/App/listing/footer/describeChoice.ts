import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { writeHour } from '@/components/utils/time/clockTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

/** What the price is for: "Sat, Jul 5 · 12 PM - 6 PM". */
export function describeChoice({ selectedDate, startTime, endTime }: BookingConfig, isDailyPricing: boolean) {
  const date = parseISO(selectedDate ?? '');
  if (!isValid(date)) return undefined;
  const day = writeDay(date, 'Thu, Jul 4');
  const hasHours = startTime && endTime && !isDailyPricing;
  return hasHours ? `${day} · ${writeWhole(startTime)} - ${writeWhole(endTime)}` : day;
}

/** On a small phone the text takes two lines, which don't part "12:30" from "PM". */
const writeWhole = (hour: number) => writeHour(hour).replace(' ', '\u00a0');
