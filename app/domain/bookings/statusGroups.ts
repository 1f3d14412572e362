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
