import type { GuestBookingsListQuery } from '@/core/graphql/generated';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';

export type BookingsData = GuestBookingsListQuery;
export type BookingsSummary = { booking?: ReservationForCard; amountOfBookings: number };

const summarizeList = (list: BookingsData['today'] | undefined): BookingsSummary => ({
  booking: list?.data[0],
  // Untold, it is at least those that have come: Home would hide them otherwise.
  amountOfBookings: list?.paginatorInfo?.total ?? list?.data.length ?? 0,
});

export const summarize = (bookings: BookingsData | undefined) => ({
  today: summarizeList(bookings?.today),
  upcoming: summarizeList(bookings?.upcoming),
  past: summarizeList(bookings?.past),
});
