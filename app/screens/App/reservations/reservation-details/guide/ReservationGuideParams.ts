/*
 * Route params telling the guide whose view and which reservation to show.
 */
import type { Reservation } from '@/domain/reservations/reservationDetails';

export type ReservationGuideParams = {
  isHost: boolean;
  reservation: Reservation;
  afterChange?: () => void;
};
