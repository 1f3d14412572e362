import { readSql } from '@/components/utils/time/readTime';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Stay = Pick<Reservation, 'status' | 'end_datetime_utc' | 'host_review' | 'swimmer_review'>;

/** Whether the stay is over and this side has yet to review it. */
export function canRateStay(stay: Stay, isHost: boolean) {
  const tookPlace = stay.status === BookingStatuses.Confirmed || stay.status === BookingStatuses.Completed;
  const isOver = tookPlace && readSql(stay.end_datetime_utc) < Date.now();
  return isOver && !(isHost ? stay.host_review : stay.swimmer_review);
}
