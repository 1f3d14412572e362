import { ReservationService } from '@/domain/bookings/ReservationService';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { readPayments } from './readPayments';

/**
 * Whether cancelling now gives everything back. Hours of a pass that covered the whole price always come back, so who
 * has spent nothing else on it can't be late.
 */
export const isWithinPolicy = (reservation: Reservation) =>
  ReservationService.isNotIntoCancellationPolicy(reservation) ||
  (ReservationService.isCompletelyCoveredWithPass(reservation) && readPayments(reservation).credits === 0);
