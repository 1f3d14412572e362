import type { GraphQLClient } from '@/core/graphql/clientRef';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { fetchReservation } from './fetchReservation';

type Answer = Parameters<typeof readMutationAnswer>[0];

type Goal = Parameters<typeof readMutationAnswer>[1] & {
  bookingId: number;
  /** The booking's status once the request was carried out. */
  status: number;
};

/**
 * Whether a booking has reached the state that was asked for. If the server's answer got lost, the booking itself
 * tells. Where that can't be reached either, the message says so; any other message is the server's own.
 */
export async function readBookingAnswer(
  client: GraphQLClient,
  answer: Answer,
  { bookingId, status, ...options }: Goal,
): Promise<MutationAnswer> {
  if (!answer.error || isServerRefusal(answer.error)) return readMutationAnswer(answer, options);
  const booking = await fetchReservation(client, bookingId);
  return { done: booking?.status === status, message: booking ? undefined : UNCERTAIN };
}
