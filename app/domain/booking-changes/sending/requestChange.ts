import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { EditBookingInput } from '@/core/graphql/generated';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { sendEditBookingRequest } from '@/domain/booking-changes/editBookingDocuments';
import { paymentContext } from '@/domain/payments/paymentContext';
import { findLostAnswer } from './findLostAnswer';

/**
 * Asks the server for a change, and gives its answer. When that gets lost, the booking itself tells; without either,
 * `fate` says what is known. Never rejects.
 */
export async function requestChange(
  client: GraphQLClient,
  input: EditBookingInput,
  fetchPolicy: 'network-only' | 'no-cache' = 'network-only',
) {
  const { data, error } = await client
    .mutate({
      mutation: sendEditBookingRequest,
      variables: { data: input },
      errorPolicy: 'all',
      fetchPolicy,
      context: paymentContext,
    })
    .catch((reason: unknown) => ({ data: undefined, error: reason }));
  const answer = data?.editBooking;
  if (answer && readMutationAnswer({ data: { answer } }).done) return { answer, error };
  if (isServerRefusal(error)) return { error, fate: 'refused' as const };
  const found = await findLostAnswer(client, input);
  // A phone may send it twice by itself, and then only the second answer arrives, which is a refusal.
  if (answer) return { answer: typeof found === 'object' ? found : answer, error };
  if (typeof found === 'object') return { answer: found, error };
  return { error, fate: mayStillHappen(error) ? ('unknown' as const) : found };
}
