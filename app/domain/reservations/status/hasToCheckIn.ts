import { userStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { getLiveReservationStatus, type TimedReservation } from './getLiveReservationStatus';

type Reservation = TimedReservation & {
  status: number;
  checked_in_at?: string | null;
  user?: { id: string } | null;
  booking_special_offer?: { id: string } | null;
};

/** Whether the signed-in guest should still check in. Only before the start. */
export function hasToCheckIn(reservation?: Reservation | null, isPartnership = false): boolean {
  if (isPartnership || !reservation || reservation.checked_in_at) return false;
  if (reservation.user?.id !== userStore.getState().user?.id || reservation.booking_special_offer?.id)
    return false;
  return (
    reservation.status === BookingStatuses.Confirmed &&
    getLiveReservationStatus(reservation).startsWithinTheNext24Hours
  );
}
