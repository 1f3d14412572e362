import { readSql } from '@/components/utils/time/readTime';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';

const CLOSED: readonly number[] = [
  BookingStatuses.Completed,
  BookingStatuses.Declined,
  BookingStatuses.PaymentFailed,
  BookingStatuses.Expired,
  BookingStatuses.Cancelled,
  BookingStatuses.CancelledAdmin,
  BookingStatuses.CancelledAdminHost,
  BookingStatuses.CancelledAdminGuest,
  BookingStatuses.RejectedForAbuse,
];

/** Not once it is over or called off, nor after the time of an approved request that nobody paid for. */
export const canBeChanged = ({ status, end_datetime_utc }: { status: number; end_datetime_utc: string }) =>
  !CLOSED.includes(status) &&
  !(status === BookingStatuses.Approved && readSql(end_datetime_utc) < Date.now());
