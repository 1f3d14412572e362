import type { CancelReservationInput } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { CANCELLED_STATUSES, cancelReservation } from './cancelReservation';
import { fetchReservation } from './fetchReservation';
import { ReservationStatuses } from './ReservationStatuses';

/**
 * Calls a booking off for its guest or its host. Should the server's answer get lost, the booking itself tells. Never
 * rejects, and shows nothing: the message is the server's own.
 */
export function useCancelReservation() {
  const client = useApolloClient();
  const [send] = useMutation(cancelReservation, ownErrors);

  return async function cancel(data: CancelReservationInput): Promise<MutationAnswer> {
    const answer = await send({ variables: { data } });
    const read = readMutationAnswer(answer, { doneStatuses: CANCELLED_STATUSES });
    if (read.done || !answer.error || isServerRefusal(answer.error)) return read;
    const booking = await fetchReservation(client, data.booking_id);
    return booking?.status === ReservationStatuses.CANCELLED ? { done: true } : read;
  };
}
