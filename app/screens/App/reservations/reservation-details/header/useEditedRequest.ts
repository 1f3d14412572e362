/*
 * Tells which side of a booking asked for the pending change by comparing the requester's id with
 * the guest's and the host's, so that a requester who is neither leaves both flags false.
 */
import { useUserStore } from '@/core/stores/userStore';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type EditedReservation = Pick<
  Reservation,
  'edited_fields' | 'booking_update_request' | 'user' | 'poolPrivate'
>;

/** Who has asked for the change that waits for its answer, if there is one. */
export function useEditedRequest(reservation: EditedReservation) {
  // Read before the early return, since React needs the same hooks on each render.
  const userId = useUserStore((state) => state.user?.id);
  const { edited_fields, booking_update_request, user, poolPrivate } = reservation;
  if (!edited_fields) return undefined;

  const requesterId = booking_update_request?.requested_by?.id;
  const hostId = poolPrivate.user?.id;
  const requestedByGuest = !!requesterId && requesterId === user?.id;
  const requestedByHost = !!requesterId && requesterId === hostId;
  return {
    requestedByGuest,
    requestedByHost,
    requestedByCurrentUser: userId === hostId ? requestedByHost : requestedByGuest,
  };
}
