import type { GraphQLClient } from '@/core/graphql/clientRef';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { fetchReservation } from './fetchReservation';

type Answer = Parameters<typeof readMutationAnswer>[0];

type Goal = Parameters<typeof readMutationAnswer>[1] & {
  bookingId: number;
  /** The status of a booking for which it is done. */
  status: number;
};

/**
 * Whether a booking has ended as asked. Should the server's answer have got lost, the booking itself tells. The message
 * is the server's own, so there is none for a lost connection.
 */
export async function readBookingAnswer(
  client: GraphQLClient,
  answer: Answer,
  { bookingId, status, ...options }: Goal,
): Promise<MutationAnswer> {
  if (!answer.error || isServerRefusal(answer.error)) return readMutationAnswer(answer, options);
  const booking = await fetchReservation(client, bookingId);
  return { done: booking?.status === status };
}
