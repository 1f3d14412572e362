import { readSql } from '@/components/utils/time/readTime';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { makeStatusChecker } from '@/screens/App/reservations/reservation-details/makeStatusChecker';

type Titled = Pick<
  Reservation,
  'status' | 'start_datetime_utc' | 'end_datetime_utc' | 'user' | 'poolPrivate'
>;

/**
 * Where a booking stands, for its host or its guest. Inquiries and failures have no title. For a guest, nor has what
 * they have yet to pay.
 */
export function getHeaderTitle(reservation: Titled, isHost: boolean): string | undefined {
  const { status, start_datetime_utc: start, end_datetime_utc: end, user, poolPrivate } = reservation;
  const isIn = makeStatusChecker(status);
  const name = user?.formatted_name;
  const past = isHost ? `${name} has completed their Lagunex!` : 'Hope you enjoyed your Lagunex!';

  if (isIn('CANCELLED')) return 'This booking was cancelled';
  if (isIn('EXPIRED')) return isHost ? 'This request has expired' : 'Your request has expired';
  if (isIn('PENDING')) return `This reservation is awaiting ${isHost ? 'your' : 'host'} approval`;
  if (isIn('PAST')) return past;
  if (!isIn('UPCOMING') || (!isHost && status === BookingStatuses.Approved)) return undefined;

  if (readSql(end) < Date.now()) return past;
  if (isHost) return `${name} is coming for a reservation`;
  const zone = poolPrivate.time_zone;
  const isToday = toDayInZone(start, zone) === toDayInZone(Date.now(), zone);
  return isToday ? 'Your booking is today!' : 'Your booking is confirmed';
}
