/*
 * Tells whether a booking status belongs to a named group, by way of one table. The outer call
 * keeps the status, so the function it returns can be asked about several groups; a name that is
 * not in the table gives false.
 */
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { CANCELLED } from '@/domain/bookings/statusGroups';

const GROUPS: Record<string, readonly number[]> = {
  PENDING: [BookingStatuses.Pending],
  DECLINED: [BookingStatuses.Declined],
  UPCOMING: [BookingStatuses.Approved, BookingStatuses.Confirmed],
  PAYMENT_FAILED: [BookingStatuses.PaymentFailed],
  CANCELLED,
  PAST: [BookingStatuses.Completed],
  EXPIRED: [BookingStatuses.Expired],
};

/** `makeStatusChecker(reservation.status)('UPCOMING')`. Inquiries are in no group. */
export const makeStatusChecker = (status: number) => (group: string) =>
  GROUPS[group]?.includes(status) ?? false;
