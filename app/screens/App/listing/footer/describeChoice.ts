import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import pluralize from 'pluralize';
import { writeDay } from '@/components/utils/time/writeTime';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

/** What the price is for: "Sat, Jul 5 · 3 hours". */
export function describeChoice({ selectedDate, startTime, endTime }: BookingConfig, isDailyPricing: boolean) {
  const day = parseISO(selectedDate ?? '');
  if (!isValid(day)) return undefined;
  const hours = startTime && endTime && !isDailyPricing ? endTime - startTime : 0;
  const parts = [writeDay(day, 'Thu, Jul 4'), hours > 0 && pluralize('hour', hours, true)];
  return parts.filter(Boolean).join(' · ');
}
