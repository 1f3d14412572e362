import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { hideToast } from '@/core/toast/showToast';
import { tellUndone } from '@/core/toast/tellRefusal';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { readBookingAnswer } from '@/domain/reservations/readBookingAnswer';
import { declineReservationMutation } from './declineReservationMutation';

/** The longest note that can go to the guest with a refusal. */
export const LONGEST_DECLINE_NOTE = 300;

type Tracked = { bookingId: number } & ReturnType<typeof getBookingPassTrackingAttributes>;

/** Declines a request. True when it is declined; otherwise the host reads why not. Never rejects. */
export function useDeclineReservation(tracked: Tracked) {
  const client = useApolloClient();
  const [send] = useMutation(declineReservationMutation, ownErrors);

  return async (reason: string | undefined, note: string) => {
    // Hides the error of an earlier attempt.
    hideToast();
    const { bookingId } = tracked;
    const data = { booking_id: bookingId, decline_reason: reason, cancel_chat_message: note };
    const answer = await readBookingAnswer(client, await send({ variables: { data } }), {
      bookingId,
      status: BookingStatuses.Declined,
      mayBeAnything: true,
    });
    if (tellUndone(answer)) return false;
    SegmentService.client?.hostSubmittedDecline({ ...tracked, reasonSelected: reason, messageId: 0 });
    return true;
  };
}
