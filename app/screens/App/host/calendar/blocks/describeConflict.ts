import { readIso } from '@/components/utils/time/readTime';
import { Localization } from '@/core/localization/Localization';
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
  if (another) return overlapModalInfo.single;

  const write = (instant: string, options: Intl.DateTimeFormatOptions) =>
    Localization().formatDate(readIso(instant), { timeZone, ...options });
  const bookingDate = write(booking.from, {
    year: 'numeric',
    month: 'long',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    hour12: true,
  });
  const bookingTime = [from, to].map((end) => write(end, { hour: 'numeric', minute: '2-digit' })).join(' - ');
  return overlapModalInfo.multiple
    .replace('{bookingDate}', bookingDate)
    .replace('{bookingTime}', bookingTime);
}
