import { BookingStatuses } from './BookingStatuses';

/** Agreed and paid for: it lies ahead, is under way or took place. */
export const STAYS: readonly number[] = [BookingStatuses.Confirmed, BookingStatuses.Completed];

/** Asked for or agreed on, and not paid: money is held at most, and credits are taken. */
export const UNPAID: readonly number[] = [BookingStatuses.Pending, BookingStatuses.Approved];

/** Asked for or agreed on, and still ahead or under way: its guest and its host may ask for a change. */
export const CHANGEABLE: readonly number[] = [
  BookingStatuses.Pending,
  BookingStatuses.Approved,
  BookingStatuses.Confirmed,
];

/** Called off by the guest, the host or support. */
export const CANCELLED: readonly number[] = [
  BookingStatuses.Cancelled,
  BookingStatuses.CancelledAdmin,
  BookingStatuses.CancelledAdminHost,
  BookingStatuses.CancelledAdminGuest,
];

const ENDED_UNPAID: readonly number[] = [
  BookingStatuses.Declined,
  BookingStatuses.Expired,
  BookingStatuses.PaymentFailed,
  BookingStatuses.InquiryExpired,
];

/** Whether a booking ended before anybody had paid. It cost nothing, and credits that it had taken are back. */
export const endedUnpaid = ({ status, confirmed_at }: { status: number; confirmed_at?: string | null }) =>
  ENDED_UNPAID.includes(status) || (CANCELLED.includes(status) && !confirmed_at);
