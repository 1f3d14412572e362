import { BookingStatuses } from './BookingStatuses';

/** Agreed and paid for: it lies ahead, is under way or took place. */
export const STAYS: readonly number[] = [BookingStatuses.Confirmed, BookingStatuses.Completed];

/** Called off by the guest, the host or support. */
export const CANCELLED: readonly number[] = [
  BookingStatuses.Cancelled,
  BookingStatuses.CancelledAdmin,
  BookingStatuses.CancelledAdminHost,
  BookingStatuses.CancelledAdminGuest,
];
