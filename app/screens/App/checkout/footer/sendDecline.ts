/*
 * Declines an offer and turns the outcome into `done` and an optional message for the guest. The
 * mutation goes first, then a query reads the offer's state, and both together decide what is
 * said.
 */
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type {
  DeclineBookingSpecialOfferMutation,
  DeclineBookingSpecialOfferMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { bookingSpecialOfferQuery } from '@/domain/reservations/specialOffer';

const NOT_DECLINED = 'The offer could not be declined. Please try again.';
const UNKNOWN =
  'We lost the connection and cannot tell yet whether the offer is declined. Please look again.';

/**
 * Goes out together with `done: true`, so callers have to show a message on success too.
 */
const ANOTHER =
  'Your host had just made you another offer, which is declined as well. Please write to them if you would like it.';

/**
 * Declines a host's offer, and then looks what became of it: the answer may be lost, or be a refusal because the phone
 * has repeated the request by itself. The server declines whatever is offered by then, which may be another offer.
 * Never rejects.
 */
export async function sendDecline(
  client: GraphQLClient,
  bookingId: string | number,
  offerId?: string,
): Promise<MutationAnswer> {
  // A thrown error becomes a value of the same shape as an answer, so the look below still takes
  // place.
  const answer = await client
    .mutate({
      mutation: declineBookingSpecialOffer,
      variables: { data: { booking_id: Number(bookingId) } },
      context: ownErrors.context,
    })
    .catch((error: unknown) => ({ data: undefined, error }));
  const { done, message } = readMutationAnswer(answer);

  const latest = await askServer(client, bookingSpecialOfferQuery, { id: String(bookingId) });
  const offer = latest?.bookingSpecialOffer;
  if (done || offer?.status === BookingSpecialOfferStatus.Declined) {
    // With offer 7 on the screen and 9 found declined, the guest is told of the other one. Without
    // an `offerId` there is nothing to compare, and no such message is given.
    const isAnother = !!offer && !!offerId && String(offer.id) !== offerId;
    return { done: true, message: isAnother ? ANOTHER : undefined };
  }
  // An answer without an error, or with a refusal, comes from the server, so its own words go
  // first.
  const isRefused = !answer.error || isServerRefusal(answer.error);
  if (isRefused) return { done, message: message ?? NOT_DECLINED };
  // Here the connection failed. If the look succeeded, the offer is known not to be declined; if
  // that failed too, nothing can be claimed.
  return { done, message: latest ? NOT_DECLINED : UNKNOWN };
}

const declineBookingSpecialOffer: TypedDocumentNode<
  DeclineBookingSpecialOfferMutation,
  DeclineBookingSpecialOfferMutationVariables
> = gql`
  mutation declineBookingSpecialOffer($data: DeclineBookingSpecialOfferInput!) {
    declineBookingSpecialOffer(data: $data)
  }
`;
