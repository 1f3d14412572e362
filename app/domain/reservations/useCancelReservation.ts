import type { CancelReservationInput } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { CANCELLED, cancelReservation } from './cancelReservation';
import { ReservationStatuses } from './ReservationStatuses';
import { readBookingAnswer } from './readBookingAnswer';
import { refetchBookings } from './refetchBookings';

/** Calls a booking off for its guest or its host. Never rejects, and shows nothing: see `tellUndone`. */
export function useCancelReservation() {
  const client = useApolloClient();
  const [send] = useMutation(cancelReservation, ownErrors);

  return async (data: CancelReservationInput) => {
    const answer = await readBookingAnswer(client, await send({ variables: { data } }), {
      bookingId: data.booking_id,
      status: ReservationStatuses.CANCELLED,
      ...CANCELLED,
    });
    // The other side may have been quicker, or the stay has begun.
    if (!answer.done) void refetchBookings(client);
    return answer;
  };
}
