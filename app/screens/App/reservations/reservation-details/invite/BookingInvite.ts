import type { Reservation } from '@/domain/reservations/reservationDetails';

/** One invitation to a booking, whether accepted or not. */
export type BookingInvite = Reservation['bookingInvites'][number];
