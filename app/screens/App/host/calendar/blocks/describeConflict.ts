/*
 * Words the warning about reservations that overlap hours to be blocked: none gives undefined, one
 * gives a text with its date, and several give a general text without dates.
 */
import { readIso } from '@/components/utils/time/readTime';
import { writeForRegion } from '@/components/utils/time/writeTime';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { overlapModalInfo } from '@/screens/App/host/calendar/constants';
import type { OverlappingBookingError } from '@/screens/App/host/calendar/scheduleDocuments';

type Conflict = Pick<OverlappingBookingError, 'bookings' | 'unavailabilityEvent'>;

/** Which reservations are in the way, by the listing's clocks. Nothing where the server names none. */
export function describeConflict(
  { bookings, unavailabilityEvent: { from, to } }: Conflict,
  { time_zone: timeZone }: Pick<HostListing, 'time_zone'>,
): string | undefined {
  const [booking, another] = bookings;
  if (!booking) return undefined;
  // Two are enough to know that there are several, so the rest of the list is never looked at.
  if (another) return overlapModalInfo.single;

  const bookingDate = writeForRegion(readIso(booking.from), 'July 4, 2024 at 9:05 AM', timeZone);
  // These are the ends of the block, not of the reservation. The sample time passed along shows
  // the form to write them in.
  const bookingTime = [from, to].map((end) => writeForRegion(readIso(end), '9:05 AM', timeZone)).join(' - ');
  return overlapModalInfo.multiple
    .replace('{bookingDate}', bookingDate)
    .replace('{bookingTime}', bookingTime);
}
