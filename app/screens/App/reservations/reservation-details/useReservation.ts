import { useEffect } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { guestPassQuery } from '@/domain/booking-changes/editBookingDocuments';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { type Reservation, reservationDetails } from '@/domain/reservations/reservationDetails';
import { useReservationContext } from './ReservationDetailsContext';
import { useUpToDate } from './useUpToDate';

const { Pending, PaymentProcessing, Confirmed } = BookingStatuses;
/** The other side can still answer, change it or call it off. */
const OPEN: readonly number[] = [Pending, PaymentProcessing, Confirmed];
const quietly = { skipGenericErrorHandler: true };

/**
 * The booking and the pass that pays for it, for this screen and, through the context, for the steps that lie on it.
 * It loads anew at each return to the screen. Meanwhile, and should that fail, the last record stands.
 */
export function useReservation() {
  const { bookingId, setReservation, setGuestPass } = useReservationContext();
  const { data, previousData, error, loading, refetch } = useQuery(reservationDetails, {
    variables: { bookingId, bookingID: String(bookingId) },
    skip: !Number.isInteger(bookingId),
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: quietly,
  });
  const answer = data ?? previousData;
  const reservation = answer?.reservationDetails ?? undefined;
  const listing = answer?.listingDetailsByBooking;
  const passId = reservation?.guest_pass_id;

  const { data: passAnswer } = useQuery(guestPassQuery, {
    variables: { guestPassId: Number(passId) },
    skip: !passId,
    context: quietly,
  });
  const guestPass = passAnswer?.guestPass ?? undefined;

  useEffect(() => setReservation(reservation), [reservation, setReservation]);
  useEffect(() => setGuestPass(guestPass), [guestPass, setGuestPass]);

  /** Gives the booking as it is now, if it came. */
  const refresh = (): Promise<Reservation | undefined> =>
    refetch().then(
      ({ data: latest }) => latest?.reservationDetails ?? undefined,
      () => undefined,
    );
  useUpToDate(refresh, !!reservation && OPEN.includes(reservation.status));

  return {
    reservation,
    arrival: listing?.__typename === 'GetListingDetailsResponse' ? listing.listing : undefined,
    error,
    isLoading: loading,
    refresh,
  };
}
