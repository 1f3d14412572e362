/*
 * Turns an open change request into a one-line notice and hands it to `ReservationHasChanges`,
 * together with `refetch` as its `backAction`. The wording depends on who asked and who is
 * looking.
 */
import type { GuestPass } from '@/domain/passes/passFragments';
import { ReservationHasChanges } from '@/domain/reservations/ReservationHasChanges';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { readEditedRequest } from './readEditedRequest';

type Props = { reservation: Reservation; refetch(): void; guestPass?: GuestPass };

/** Says who waits for whose answer to a change. */
export function UpdatesRequested({ reservation, refetch, guestPass }: Props) {
  const { isHost } = useReservationContext();
  const request = readEditedRequest(reservation, isHost);
  // No readable request means no notice at all.
  if (!request) return null;

  const theirs = request.requestedByHost
    ? 'Your host has requested a change'
    : 'Your guest has requested a change';

  // If the host asked and the guest is looking, the label names the host and the notice is not
  // quiet. It is quiet for one's own request and for any made by the guest.
  return (
    <ReservationHasChanges
      bookingId={reservation.id}
      label={request.requestedByCurrentUser ? 'Your change request is pending' : theirs}
      backAction={refetch}
      reservation={reservation}
      guestPass={guestPass}
      // A host answers right below.
      isQuiet={request.requestedByCurrentUser || request.requestedByGuest}
    />
  );
}
