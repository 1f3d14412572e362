import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { BookingSpecialOfferQuery } from '@/core/graphql/generated';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { bookingSpecialOfferQuery } from '@/domain/reservations/specialOffer';
import { bookingForChat } from '@/screens/App/messages/booking/getBookingForChat';

export type Offer = NonNullable<BookingSpecialOfferQuery['bookingSpecialOffer']>;

/** The latest on a booking: null for none, and nothing where the server can't be reached. */
export async function fetchOffer(
  client: GraphQLClient,
  bookingId: string | number,
): Promise<Offer | null | undefined> {
  return (await askServer(client, bookingSpecialOfferQuery, { id: String(bookingId) }))?.bookingSpecialOffer;
}

/** The latest to a guest, on whichever booking the server has made for it. */
export async function fetchOfferTo(
  client: GraphQLClient,
  guestId: number,
): Promise<Offer | null | undefined> {
  const answer = await askServer(client, bookingForChat, { data: { user_id: guestId } });
  return answer?.getBookingForChat.booking?.booking_special_offer;
}

type Answer = Parameters<typeof readMutationAnswer>[0];

/** Whether an offer went out, or was taken back. Where the answer got lost, or says neither, the offer itself tells. */
export async function readOfferAnswer(
  answer: Answer,
  isDone: () => Promise<boolean>,
  doneType?: string,
): Promise<MutationAnswer> {
  const read = readMutationAnswer(answer, { doneType });
  const isRefused = answer.error ? isServerRefusal(answer.error) : !!read.message;
  return read.done || isRefused ? read : { done: await isDone() };
}
