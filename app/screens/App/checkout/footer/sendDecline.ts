import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { declineBookingSpecialOffer } from '@/domain/bookings/declineBookingSpecialOffer';
import { bookingSpecialOfferQuery } from '@/domain/reservations/specialOffer';

const NOT_DECLINED = 'The offer could not be declined. Please try again.';
const UNKNOWN =
  'We lost the connection and cannot tell yet whether the offer is declined. Please look again.';

/** Turns a host's offer down. Where the answer got lost, the offer itself tells. Never rejects. */
export async function sendDecline(
  client: GraphQLClient,
  bookingId: string | number,
): Promise<MutationAnswer> {
  const answer = await client
    .mutate({
      mutation: declineBookingSpecialOffer,
      variables: { data: { booking_id: Number(bookingId) } },
      context: ownErrors.context,
    })
    .catch((error: unknown) => ({ data: undefined, error }));
  const { done, message } = readMutationAnswer(answer);
  if (done) return { done };

  // A phone may send it twice by itself, and then only the second answer arrives, which is a refusal.
  const latest = await askServer(client, bookingSpecialOfferQuery, { id: String(bookingId) });
  if (latest?.bookingSpecialOffer?.status === BookingSpecialOfferStatus.Declined) return { done: true };
  const isRefused = !answer.error || isServerRefusal(answer.error);
  if (isRefused) return { done, message: message ?? NOT_DECLINED };
  return { done, message: latest ? NOT_DECLINED : UNKNOWN };
}
