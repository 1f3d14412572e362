import { useRef } from 'react';
import { readIso } from '@/components/utils/time/readTime';
import { getInstantOfHour } from '@/components/utils/time/zones';
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import type { CreateBookingSpecialOfferInput } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { MutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Logger } from '@/core/logging/Logger';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { chosenIdsOf } from '@/domain/bookings/chosenAmenities';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { cancelBookingSpecialOffer, createBookingSpecialOffer } from '@/domain/reservations/specialOffer';
import { fetchOffer, fetchOfferTo, type Offer, readOfferAnswer } from './findOffer';
import type { NoteParams } from './OfferRoutes';

const report = (answer: { data?: unknown; error?: unknown }) =>
  Logger.ddReport({
    name: 'Special Offer Creation',
    message: 'There was an issue creating a special offer',
    stacktrace: answer.error ?? answer.data,
  });

/** When the offered stay is, on the listing's clocks. An end at 24 is the midnight that closes the day. */
function readPeriod(zone: string) {
  const { selectedDate, startTime, endTime } = checkoutStore.getState().bookingConfig;
  if (!selectedDate || !startTime || !endTime) return undefined;
  const write = (hours: number) => new Date(getInstantOfHour(selectedDate, hours, zone)).toISOString();
  return { start_datetime_utc: write(startTime), end_datetime_utc: write(endTime) };
}

/** In whatever a host can tell two offers apart by. */
const isAsSent = (offer: Offer, sent: CreateBookingSpecialOfferInput) =>
  offer.special_offer_price === sent.special_offer_price &&
  readIso(offer.start_datetime_utc) === readIso(sent.start_datetime_utc) &&
  readIso(offer.end_datetime_utc) === readIso(sent.end_datetime_utc) &&
  offer.adult_guests === sent.adult_guests &&
  offer.child_guests === (sent.child_guests ?? 0) &&
  offer.infant_guests === (sent.infant_guests ?? 0) &&
  offer.pet_guests === (sent.pet_guests ?? 0) &&
  (offer.note ?? '') === (sent.note ?? '').trim();

/** Sends the offer that stands in the store, or takes the open one back. Both say whether that is done. */
export function useSendOffer(params: NoteParams) {
  const { otherParticipant, bookingId, listingId, timeZone, isInquiry, specialOffer: former } = params;
  const client = useApolloClient();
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
      const { bookingConfig, amenities, customPrice } = checkoutStore.getState();
      const period = readPeriod(timeZone);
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
