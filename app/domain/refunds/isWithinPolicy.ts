import { ReservationService } from '@/domain/bookings/ReservationService';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { readPayments } from './readPayments';

/** The hours of a pass that has paid for everything come back however late its visit is cancelled. */
export const isPaidByPassAlone = (reservation: Reservation) =>
  ReservationService.isCompletelyCoveredWithPass(reservation) && readPayments(reservation).credits === 0;

/** Whether cancelling now gives everything back. */
export const isWithinPolicy = (reservation: Reservation) =>
  ReservationService.isNotIntoCancellationPolicy(reservation) || isPaidByPassAlone(reservation);
