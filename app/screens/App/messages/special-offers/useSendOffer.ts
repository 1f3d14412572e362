import { useRef } from 'react';
import { readIso } from '@/components/utils/time/readTime';
import { getInstantOfHour } from '@/components/utils/time/zones';
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { BookingSpecialOfferQuery, CreateBookingSpecialOfferInput } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Logger } from '@/core/logging/Logger';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { chosenIdsOf } from '@/domain/bookings/chosenAmenities';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import {
  bookingSpecialOfferQuery,
  cancelBookingSpecialOffer,
  createBookingSpecialOffer,
} from '@/domain/reservations/specialOffer';
import { bookingForChat } from '@/screens/App/messages/booking/getBookingForChat';
import type { NoteParams } from './OfferRoutes';

/** Sends the offer that stands in the store, or takes the open one back. Both say whether that is done. */
export function useSendOffer(params: NoteParams) {
  const { otherParticipant, bookingId, listingId, timeZone, isInquiry, specialOffer: former } = params;
  const client = useApolloClient();
  const checkout = useOwnCheckout();
  const [create] = useMutation(createBookingSpecialOffer, ownErrors);
  const [cancel] = useMutation(cancelBookingSpecialOffer, ownErrors);
  const guestId = Number(otherParticipant?.id);
  /** Nobody could tell what became of the last press, so the next one looks before it sends anything again. */
  const isUnsure = useRef(false);

  async function settle(
    request: () => Promise<{ data?: object | null; error?: unknown }>,
    isDone: () => Promise<boolean>,
    doneType?: string,
  ): Promise<MutationAnswer> {
    let result: MutationAnswer = { done: isUnsure.current && (await isDone()) };
    if (!result.done) {
      const answer = await request();
      result = await readOfferAnswer(answer, isDone, doneType);
      isUnsure.current = !result.done && !result.message;
      if (!result.done) report(answer);
    }
    if (result.done) await refetchBookings(client);
    return result;
  }

  return {
    async send(note: string) {
      const { bookingConfig, amenities, customPrice } = checkout.getState();
      const period = readPeriod(bookingConfig, timeZone);
      if (!period || !customPrice) return { done: false };
      const data = {
        adult_guests: bookingConfig.adults,
        child_guests: bookingConfig.children,
        infant_guests: bookingConfig.infants,
        pet_guests: bookingConfig.pets,
        ...period,
        special_offer_price: customPrice,
        premium_amenity_ids: chosenIdsOf(amenities),
        note,
        guest_user_id: guestId,
        listing_id: Number(listingId),
        booking_id: isInquiry ? Number(bookingId) : undefined,
      };

      // The host may have made the guest another offer on another phone.
      async function isThere() {
        const offer = await (isInquiry ? fetchOffer(client, bookingId) : fetchOfferTo(client, guestId));
        return (
          !!offer &&
          offer.id !== former?.id &&
          offer.status === BookingSpecialOfferStatus.Pending &&
          isAsSent(offer, data)
        );
      }
      return settle(() => create({ variables: { data } }), isThere, 'BookingSpecialOffer');
    },

    withdraw(note: string) {
      const data = { booking_id: Number(bookingId), note };
      return settle(
        () => cancel({ variables: { data } }),
        async () => {
          const offer = await fetchOffer(client, bookingId);
          return offer !== undefined && offer?.status !== BookingSpecialOfferStatus.Pending;
        },
      );
    },
  };
}

type Answer = Parameters<typeof readMutationAnswer>[0];

/** Whether an offer went out, or was taken back. Where the answer got lost, or says neither, the offer itself tells. */
async function readOfferAnswer(
  answer: Answer,
  isDone: () => Promise<boolean>,
  doneType?: string,
): Promise<MutationAnswer> {
  const read = readMutationAnswer(answer, { doneType });
  const isRefused = answer.error ? isServerRefusal(answer.error) : !!read.message;
  if (read.done || isRefused) return read;
  const done = await isDone();
  return { done };
}

/** When the offered stay is, on the listing's clocks. An end at 24 is the midnight that closes the day. */
function readPeriod({ selectedDate, startTime, endTime }: BookingConfig, zone: string) {
  if (!selectedDate || !startTime || !endTime) return undefined;
  const write = (hours: number) => new Date(getInstantOfHour(selectedDate, hours, zone)).toISOString();
  return { start_datetime_utc: write(startTime), end_datetime_utc: write(endTime) };
}

/** Whether two offers are the same in all that a host can see. */
const isAsSent = (offer: Offer, sent: CreateBookingSpecialOfferInput) =>
  offer.special_offer_price === sent.special_offer_price &&
  readIso(offer.start_datetime_utc) === readIso(sent.start_datetime_utc) &&
  readIso(offer.end_datetime_utc) === readIso(sent.end_datetime_utc) &&
  offer.adult_guests === sent.adult_guests &&
  offer.child_guests === (sent.child_guests ?? 0) &&
  offer.infant_guests === (sent.infant_guests ?? 0) &&
  offer.pet_guests === (sent.pet_guests ?? 0) &&
  (offer.note ?? '') === (sent.note ?? '').trim();

const report = (answer: { data?: unknown; error?: unknown }) =>
  Logger.ddReport({
    name: 'Special Offer Creation',
    message: 'There was an issue creating a special offer',
    stacktrace: answer.error ?? answer.data,
  });

type Offer = NonNullable<BookingSpecialOfferQuery['bookingSpecialOffer']>;

/** The latest on a booking: null for none, and nothing where the server can't be reached. */
async function fetchOffer(
  client: GraphQLClient,
  bookingId: string | number,
): Promise<Offer | null | undefined> {
  return (await askServer(client, bookingSpecialOfferQuery, { id: String(bookingId) }))?.bookingSpecialOffer;
}

/** The latest to a guest, on whichever booking the server has made for it. */
async function fetchOfferTo(client: GraphQLClient, guestId: number): Promise<Offer | null | undefined> {
  const answer = await askServer(client, bookingForChat, { data: { user_id: guestId } });
  return answer?.getBookingForChat.booking?.booking_special_offer;
}
