/*
 * Rules out the bookings that need no check-in one reason at a time, and asks the clock last.
 */
import { userStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { getAcceptedOffer, type Offered } from '@/domain/reservations/specialOffer';
import { getLiveReservationStatus, type TimedReservation } from './getLiveReservationStatus';

type Reservation = Offered &
  TimedReservation & {
    status: number;
    /**
     * A value here ends the matter, whatever the time.
     */
    checked_in_at?: string | null;
    user?: { id: string } | null;
  };

/** Whether the signed-in guest should still check in. Only before the start. */
export function hasToCheckIn(reservation?: Reservation | null, isPartnership = false): boolean {
  if (isPartnership || !reservation || reservation.checked_in_at) return false;
  if (reservation.user?.id !== userStore.getState().user?.id || getAcceptedOffer(reservation)) return false;
  // The bounds are strict: a start in 5 hours is due, one in exactly 24 hours or at this moment is
  // not.
  return (
    reservation.status === BookingStatuses.Confirmed &&
    getLiveReservationStatus(reservation).startsWithinTheNext24Hours
  );
}
