/*
 * Accepts a request only if it still is what the card showed. The booking is loaded afresh and
 * compared with the listed one, then approved, and the outcome is read back and told to the host
 * if the approval came to nothing. The list is loaded again in either case.
 */
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { tellUndone } from '@/core/toast/tellRefusal';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { reasonForBookingForTrack } from '@/domain/bookings/reasons/reasonForBookingForTrack';
import type { ListedReservation } from '@/domain/hosting/reservations/hostBookings';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { isAsShown } from '@/domain/reservations/isAsShown';
import { readBookingAnswer } from '@/domain/reservations/readBookingAnswer';
import { approveReservationMutation } from '@/domain/reservations/requestActions';

/** The host's yes to a request, as its card shows it. */
export function useAcceptRequest(reservation: ListedReservation, refetch: () => unknown) {
  const client = useApolloClient();
  const [approve] = useMutation(approveReservationMutation, ownErrors);

  return useSubmit(async () => {
    const bookingId = Number(reservation.id);
    SegmentService.client?.hostPressedAcceptReservationRequest({
      bookingId,
      bookingReason: reasonForBookingForTrack[reservation.bookingReasonChoice?.icon ?? ''],
      ...getBookingPassTrackingAttributes(reservation),
    });
    // Has to come before the approval: the guest may have changed the party since the list was
    // loaded, and the host would agree to terms they haven't seen.
    const latest = await fetchReservation(client, bookingId);
    // On a difference no approval is sent, and the reload below brings the card up to date.
    if (isAsShown(reservation, latest)) {
      const answer = await approve({ variables: { data: { booking_id: bookingId } } });
      const goal = { bookingId, status: BookingStatuses.Confirmed, mayBeAnything: true };
      tellUndone(await readBookingAnswer(client, answer, goal));
    }
    // Also after a refusal: the request may have expired, or the guest has taken it back.
    await refetch();
  });
}
