import type { ReservationInput } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { hideToast } from '@/core/toast/showToast';
import { ReservationStatuses } from '@/domain/reservations/ReservationStatuses';
import { readBookingAnswer } from '@/domain/reservations/readBookingAnswer';
import { declineReservationMutation } from './declineReservationMutation';

/** Of the message that goes to the guest with a no. */
export const LONGEST_DECLINE_NOTE = 300;

/** Says no to a request. Never rejects, and shows nothing: see `tellUndone`. */
export function useDeclineReservation() {
  const client = useApolloClient();
  const [send] = useMutation(declineReservationMutation, ownErrors);

  return async (data: ReservationInput) => {
    // An earlier refusal must not stand over what is done by now.
    hideToast();
    return readBookingAnswer(client, await send({ variables: { data } }), {
      bookingId: data.booking_id,
      status: ReservationStatuses.DECLINED,
    });
  };
}
