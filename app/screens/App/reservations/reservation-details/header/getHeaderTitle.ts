import { readSql } from '@/components/utils/time/readTime';
import { isTodayInZone } from '@/components/utils/time/serverTimes';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { makeStatusChecker } from '@/screens/App/reservations/reservation-details/makeStatusChecker';

type Titled = Pick<
  Reservation,
  'status' | 'start_datetime_utc' | 'end_datetime_utc' | 'user' | 'poolPrivate' | 'booking_update_request'
>;

/**
 * Where a booking stands, for its host or its guest. Inquiries and failures have no title. For a guest, nor has what
 * they have yet to pay.
 */
export function getHeaderTitle(reservation: Titled, isHost: boolean): string | undefined {
  const {
    status,
    start_datetime_utc: start,
    end_datetime_utc: end,
    user,
    poolPrivate,
    booking_update_request,
  } = reservation;
  const isIn = makeStatusChecker(status);
  const name = user?.formatted_name;
  const past = isHost ? `${name} has completed their Lagunex!` : 'Hope you enjoyed your Lagunex!';

  if (isIn('CANCELLED')) return 'This booking was cancelled';
  if (isIn('EXPIRED')) return isHost ? 'This request has expired' : 'Your request has expired';
  if (isIn('PENDING')) {
    // A host may have answered with a change of their own.
    const requesterId = booking_update_request?.requested_by?.id;
    const answerer = requesterId && requesterId !== user?.id ? 'guest' : 'host';
    const isOwn = isHost === (answerer === 'host');
    return `This reservation is awaiting ${isOwn ? 'your' : answerer} approval`;
  }
  if (isIn('PAST')) return past;
  if (!isIn('UPCOMING') || (!isHost && status === BookingStatuses.Approved)) return undefined;

  if (readSql(end) < Date.now()) return past;
  if (isHost) return `${name} is coming for a reservation`;
  return isTodayInZone(start, poolPrivate.time_zone) ? 'Your booking is today!' : 'Your booking is confirmed';
}
