/*
 * Joins a day's date and the facts in its summary into one label, in a fixed order: date,
 * availability, reservations, price. Parts that don't apply drop out, so a day without a summary
 * is just its date.
 */
import { type CalendarDay, toLocalDate } from '@/components/calendar/calendarDays';
import { writeDay } from '@/components/utils/time/writeTime';
import { ListingAvailabilityStatus, UnavailabilitySource } from '@/core/enums/availability';
import type { DaySummary } from '@/screens/App/host/calendar/calendarStore';
import { describeModifier } from '@/screens/App/host/calendar/prices/priceModifiers';
import { settingsThatClose } from './settingsThatClose';

const STATUS_WORDS: Partial<Record<ListingAvailabilityStatus, string>> = {
  [ListingAvailabilityStatus.PARTIAL]: 'partly blocked',
  [ListingAvailabilityStatus.UNAVAILABLE]: 'blocked',
};

const SOURCE_WORDS: Partial<Record<UnavailabilitySource, string>> = {
  [UnavailabilitySource.AVAILABLE_DAYS]: 'not one of your open days',
  [UnavailabilitySource.FUTURE_BOOKING_LIMIT]: 'too far ahead to be booked',
  [UnavailabilitySource.PAUSED]: 'off season',
};

/** What a cell shows, in words. */
export function describeDay(day: CalendarDay, summary?: DaySummary): string {
  const { unavailabilitySource, status, hasBookings, priceModifier } = summary ?? {};
  // The reason for a closed day wins over its status. A source without words, such as 'OVERRIDE',
  // gives undefined, and `??` falls back to the status, here 'blocked'.
  const availability =
    (unavailabilitySource && SOURCE_WORDS[unavailabilitySource]) ?? (status && STATUS_WORDS[status]);
  // June 2 with bookings and a modifier of -20 gives 'Wednesday, June 2, 2027, has reservations,
  // 20% discount'. A modifier of 0 adds nothing.
  return [
    writeDay(toLocalDate(day), 'Thursday, July 4, 2024'),
    availability,
    hasBookings && 'has reservations',
    !!priceModifier && !settingsThatClose(summary) && describeModifier(priceModifier),
  ]
    .filter(Boolean)
    .join(', ');
}
