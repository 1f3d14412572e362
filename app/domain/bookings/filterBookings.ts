import { BookingStatuses } from './BookingStatuses';

const HOLDING_THEIR_TIME: readonly number[] = [
  BookingStatuses.Pending,
  BookingStatuses.Approved,
  BookingStatuses.Confirmed,
  BookingStatuses.Completed,
];

/** The bookings that hold their time, on one day ("yyyy-MM-dd") or on any. */
export function filterBookings<Booking extends { date: string; status: number }>(
  bookings: readonly Booking[],
  date?: string | null,
): Booking[] {
  return bookings.filter(
    (booking) => (!date || booking.date === date) && HOLDING_THEIR_TIME.includes(booking.status),
  );
}
