import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { BookServiceInput } from '@/core/graphql/generated';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { paymentContext } from '@/domain/payments/paymentContext';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { bookedServices, bookLifeguard, bookMonitor } from '@/domain/reservations/serviceDocuments';

type Kind = 'lifeguard' | 'monitor';

/** `isBooked` is absent when that can't be told. */
type Request = { isBooked?: boolean; message?: string; error?: unknown };

const BOOKINGS = { lifeguard: bookLifeguard, monitor: bookMonitor };

/** Undefined when that can't be told. */
export async function isComing(client: GraphQLClient, kind: Kind, bookingId: number) {
  const booking = (await askServer(client, bookedServices, { bookingId }, 'no-cache'))?.reservationDetails;
  return booking ? !!booking[kind] : undefined;
}

/** Adds somebody to a booking, and renews what open screens show of it. Never rejects. */
export async function requestService(
  client: GraphQLClient,
  kind: Kind,
  input: BookServiceInput,
): Promise<Request> {
  const request = await sendRequest(client, kind, input);
  // Also where nobody can tell: the pages then show who comes.
  if (request.isBooked !== false) void refetchBookings(client);
  return request;
}

/** When the answer gets lost, the booking itself tells. */
async function sendRequest(client: GraphQLClient, kind: Kind, input: BookServiceInput): Promise<Request> {
  const answer = await client
    .mutate({
      mutation: BOOKINGS[kind],
      variables: { input },
      context: paymentContext,
    })
    .catch((error: unknown) => ({ data: undefined, error }));
  const { error } = answer;
  const { done, message } = readMutationAnswer(answer);
  if (done) return { isBooked: true };
  if (!error || isServerRefusal(error)) return { isBooked: false, message, error };

  const isFound = await isComing(client, kind, input.bookingId);
  if (isFound) return { isBooked: true };
  const isBooked = mayStillHappen(error) ? undefined : isFound;
  return {
    isBooked,
    error,
    message:
      isBooked === false
        ? `Your ${kind} could not be booked, and nothing was charged. Please try again.`
        : `We lost the connection and cannot tell yet whether your ${kind} is booked. Please check your booking before you try again.`,
  };
}
