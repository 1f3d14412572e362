import { readSql } from '@/components/utils/time/readTime';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ReservationStatuses } from '@/domain/reservations/ReservationStatuses';

const CLOSED: readonly number[] = [
  ReservationStatuses.COMPLETED,
  ReservationStatuses.DECLINED,
  ReservationStatuses.PAYMENT_FAILED,
  ReservationStatuses.EXPIRED,
  ReservationStatuses.CANCELLED,
  ReservationStatuses.CANCELLED_ADMIN,
  ReservationStatuses.CANCELLED_BY_HOST,
  ReservationStatuses.CANCELLED_BY_SWIMMER,
  ReservationStatuses.REJECTED_ABUSE_DECISION,
];

/** Not once it is over or called off, nor after the time of an approved request that nobody paid for. */
export const canBeChanged = ({ status, end_datetime_utc }: { status: number; end_datetime_utc: string }) =>
  !CLOSED.includes(status) &&
  !(status === BookingStatuses.Approved && readSql(end_datetime_utc) < Date.now());
