/*
 * Gives up the payment of one booking with a single mutation. A failed request and a refusal both
 * end as a falsy result and a log entry that names the booking.
 */
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type {
  FailReservationPaymentMutation,
  FailReservationPaymentMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Logger } from '@/core/logging/Logger';

const failReservationPayment: TypedDocumentNode<
  FailReservationPaymentMutation,
  FailReservationPaymentMutationVariables
> = gql`
  mutation failReservationPayment($failReservationPaymentId: Int!) {
    failReservationPayment(id: $failReservationPaymentId) { message succeeded }
  }
`;

/** Tells the server that the payment which a booking waits for will not come. Whether it heard; never rejects. */
export async function abandonPayment(client: GraphQLClient, bookingId: number) {
  // The catch gives a rejected request the shape of an answer, so both take the same path through
  // readMutationAnswer below, and the error is kept for the report.
  const answer = await client
    .mutate({
      mutation: failReservationPayment,
      variables: { failReservationPaymentId: bookingId },
      context: { skipGenericErrorHandler: true, timeoutMs: 20_000 },
    })
    .catch((error: unknown) => ({ data: undefined, error }));
  const { done } = readMutationAnswer(answer);
  // The report prefers the error of the request. Without one, it holds what the server answered.
  if (!done) {
    Logger.ddReport({
      name: 'CheckoutFooter',
      message: `Error cancelling reservation ${bookingId}`,
      stacktrace: JSON.stringify(answer.error ?? answer.data, null, 4),
    });
  }
  return done;
}
