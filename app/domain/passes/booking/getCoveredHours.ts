import { readClockText } from '@/components/utils/time/clockTimes';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { isForDay } from '@/domain/passes/terms/passDays';
import type { BookingPass } from './BookingPass';

export type PassVisit = Partial<Pick<BookingConfig, 'selectedDate' | 'startTime' | 'endTime'>>;

/**
 * How much of a visit lies within the days and hours of a pass: an estimate, for whoever the server does not tell what
 * the pass pays for. It knows nothing of the pass's other visits.
 */
export function getCoveredHours(
  { pass, end }: Pick<BookingPass, 'pass' | 'end'>,
  visit: PassVisit,
  listingTimezone: Zone,
): number {
  const { selectedDate, startTime, endTime } = visit;
  if (startTime === undefined || !endTime) return 0;

  const { blackoutDays, availableTimes, maxDurationMinutes } = pass ?? {};
  if (selectedDate) {
    const day = writeDay(selectedDate, 'Thursday').toUpperCase();
    if (!isForDay(pass ?? {}, day) || blackoutDays?.includes(selectedDate)) return 0;
    // What comes after the renewal is paid for by the hours of another month.
    if (end && selectedDate > toDayInZone(end, listingTimezone)) return 0;
  }
  const [window] = availableTimes ?? [];
  const from = window ? Math.max(startTime, readClockText(window.from)) : startTime;
  const to = window ? Math.min(endTime, readClockText(window.to) || 24) : endTime;
  return Math.max(0, Math.min(to - from, (maxDurationMinutes ?? Infinity) / 60));
}
