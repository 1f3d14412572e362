import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { tellFailure } from '@/domain/booking-submission/tellFailure';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import type { CheckoutParams } from './CheckoutParams';

/**
 * Asks just before an answer whether the offer that is shown still stands, and says so if not: the server takes a yes,
 * with its payment, or a no for whatever the host offers by then.
 */
export async function isStillTheOffer(
  client: GraphQLClient,
  { bookingId, specialOfferId }: Pick<CheckoutParams, 'bookingId' | 'specialOfferId'>,
) {
  if (!specialOfferId) return true;
  const latest = await fetchReservation(client, Number(bookingId));
  const offer = latest?.booking_special_offer;
  if (String(offer?.id) === specialOfferId && offer?.status === BookingSpecialOfferStatus.Pending)
    return true;
  tellFailure(
    latest
      ? 'Your host has changed this offer. Please go back to see the latest.'
      : "We couldn't check the offer. Please try again.",
  );
  return false;
}
