import { readSql } from '@/components/utils/time/readTime';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { isRefunded } from './readRefund';

type Refundable = Pick<
  Reservation,
  'status' | 'start_datetime_utc' | 'end_datetime_utc' | 'is_in_refund_window' | 'cancelRefund'
>;

export const REFUND_TIME =
  'Refunds can only be initiated between when a booking is completed and when it is paid out.';

/** A guest who cancelled too late may still get something back. */
export const isForfeited = ({ status, is_in_refund_window }: Refundable) =>
  status === BookingStatuses.Cancelled && is_in_refund_window;

/** A guest may ask for money back once something can have gone wrong; a host gives some once the stay is over. */
export function isRefundOpen(reservation: Refundable, isHost: boolean) {
  const { start_datetime_utc, end_datetime_utc, is_in_refund_window } = reservation;
  const opening = readSql(isHost ? end_datetime_utc : start_datetime_utc);
  return is_in_refund_window && (isForfeited(reservation) || opening < Date.now());
}

/** Why no refund can begin now, in words for whoever wants one. Ask before the first of its steps. */
export function findRefundProblem(reservation: Refundable, isHost: boolean): string | undefined {
  if (isRefunded(reservation)) return 'This booking has already been refunded';
  return isRefundOpen(reservation, isHost) ? undefined : REFUND_TIME;
}
