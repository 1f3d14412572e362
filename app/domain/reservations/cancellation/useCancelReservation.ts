import type { CancelReservationInput } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { userStore } from '@/core/stores/userStore';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { CANCELLED, cancelReservation } from './cancelReservation';
import { type Canceller, readCanceller } from './readCanceller';

/** Done only where this side has cancelled. `cancelledBy` is there as well where somebody else was quicker. */
export type CancelAnswer = MutationAnswer & { cancelledBy?: Canceller };

/** Calls a booking off for its guest or its host. Never rejects, and shows nothing: see `tellUndone`. */
export function useCancelReservation() {
  const client = useApolloClient();
  const [send] = useMutation(cancelReservation, ownErrors);

  return async (data: CancelReservationInput): Promise<CancelAnswer> => {
    const answer = await send({ variables: { data } });
    const isAnswered = !answer.error || isServerRefusal(answer.error);
    const told = isAnswered ? readMutationAnswer(answer, CANCELLED) : { done: false };
    if (told.done) return told;

    // The other side, another phone or an earlier press may have been quicker, or the stay has begun.
    void refetchBookings(client);
    const booking = await fetchReservation(client, data.booking_id);
    if (!booking && mayStillHappen(answer.error)) return { done: false, message: UNCERTAIN };
    const cancelledBy = booking && readCanceller(booking);
    if (!cancelledBy) return told;
    const isGuest = booking.user.id === userStore.getState().user?.id;
    return cancelledBy === (isGuest ? 'guest' : 'host')
      ? { done: true, cancelledBy }
      : { ...told, cancelledBy };
  };
}
