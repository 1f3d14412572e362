/*
 * Submits a guest's choice of compensation after a host's cancellation and reports whether it
 * holds. An answer from the server, even a refusal, is final and goes through
 * `readMutationAnswer`; after any other error the booking is fetched and compared with the choice.
 */
import type { SelectableGuestCompensation } from '@/core/enums/booking';
import type {
  SelectRefundOptionMutation,
  SelectRefundOptionMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { fetchReservation } from '@/domain/reservations/fetchReservation';

type Chosen = {
  bookingId: number;
  bookingHostCancellationId: number;
  compensation: SelectableGuestCompensation;
};

/** Sends the guest's choice. Should the answer get lost, the booking itself tells. Never rejects, and shows nothing. */
export function useSelectRefundOption() {
  const client = useApolloClient();
  const [send] = useMutation(selectRefundOption, ownErrors);

  // `bookingId` is split off because the mutation's input doesn't take it; it serves only the
  // reread below.
  return async function select({ bookingId, ...data }: Chosen): Promise<MutationAnswer> {
    const answer = await send({ variables: { data } });
    if (!answer.error || isServerRefusal(answer.error))
      return readMutationAnswer(answer, { doneStatuses: ['1'] });
    const booking = await fetchReservation(client, bookingId);
    // A booking that can't be read, or has no host cancellation, gives undefined, which equals no
    // choice, so `done` is false and no message comes with it.
    return { done: booking?.booking_host_cancellation?.guest_compensation === data.compensation };
  };
}

/** How a guest whose host has cancelled is paid back. */
const selectRefundOption: TypedDocumentNode<SelectRefundOptionMutation, SelectRefundOptionMutationVariables> =
  gql`
  mutation selectRefundOption($data: SelectHostCancellationCompensationInput!) {
    selectRefundOption: selectHostCancellationCompensation(data: $data) {
      status
      message
    }
  }
`;
