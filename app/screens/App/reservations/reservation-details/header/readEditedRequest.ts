import type { Reservation } from '@/domain/reservations/reservationDetails';

type EditedReservation = Pick<Reservation, 'edited_fields' | 'booking_update_request' | 'user'>;

/** Who has asked for the change that waits for its answer, if there is one. */
export function readEditedRequest(reservation: EditedReservation, isHost: boolean) {
  const { edited_fields, booking_update_request, user } = reservation;
  if (!edited_fields) return undefined;

  const requesterId = booking_update_request?.requested_by?.id;
  const requestedByGuest = !!requesterId && requesterId === user?.id;
  const requestedByHost = !!requesterId && requesterId !== user?.id;
  return {
    requestedByGuest,
    requestedByHost,
    requestedByCurrentUser: isHost ? requestedByHost : requestedByGuest,
  };
}
