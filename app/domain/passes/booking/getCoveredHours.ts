import { readClockText } from '@/components/utils/time/clockTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { isForDay } from '@/domain/passes/terms/passDays';
import type { BookingPass } from './BookingPass';

export type PassVisit = Partial<Pick<BookingConfig, 'selectedDate' | 'startTime' | 'endTime'>>;

/** How much of a visit lies within the days and hours of a pass, before the server is asked what the pass pays for. */
export function getCoveredHours(pass: BookingPass['pass'], visit: PassVisit): number {
  const { selectedDate, startTime, endTime } = visit;
  if (!startTime || !endTime) return 0;

  const { blackoutDays, availableTimes, maxDurationMinutes } = pass ?? {};
  if (selectedDate) {
    const day = writeDay(selectedDate, 'Thursday').toUpperCase();
    if (!isForDay(pass ?? {}, day) || blackoutDays?.includes(selectedDate)) return 0;
  }
  const [window] = availableTimes ?? [];
  const from = window ? Math.max(startTime, readClockText(window.from)) : startTime;
  const to = window ? Math.min(endTime, readClockText(window.to) || 24) : endTime;
  return Math.max(0, Math.min(to - from, (maxDurationMinutes ?? Infinity) / 60));
}
