import { BookingStatuses } from './BookingStatuses';

/** Agreed and paid for: it lies ahead, is under way or took place. */
export const STAYS: readonly number[] = [BookingStatuses.Confirmed, BookingStatuses.Completed];

/** Whoever called it off. */
export const CANCELLED: readonly number[] = [
  BookingStatuses.Cancelled,
  BookingStatuses.CancelledAdmin,
  BookingStatuses.CancelledAdminHost,
  BookingStatuses.CancelledAdminGuest,
];
