import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import { tellFailure } from '@/domain/payments/tellFailure';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import type { CheckoutParams } from './CheckoutParams';

/**
 * Checks, right before the guest accepts or declines, that the offer on the screen still stands, and tells them if not.
 * The server applies the answer, and the payment, to whatever the host offers by then. An inquiry without an offer may
 * have got one, too.
 */
export async function isStillTheOffer(
  client: GraphQLClient,
  { bookingId, specialOfferId }: Pick<CheckoutParams, 'bookingId' | 'specialOfferId'>,
) {
  if (!bookingId) return true;
  const latest = await fetchReservation(client, Number(bookingId));
  const offer = latest?.booking_special_offer;
  const openId = offer?.status === BookingSpecialOfferStatus.Pending ? String(offer.id) : undefined;
  if (latest && openId === specialOfferId) return true;
  tellFailure(latest ? describeNews(offer?.status ?? 'Canceled', !!specialOfferId) : UNKNOWN);
  return false;
}

const UNKNOWN = couldNotCheck('for changes by your host');

/** What the guest reads when there is nothing left to answer. */
const ENDINGS: Record<Exclude<BookingSpecialOfferStatus, 'Pending'>, string> = {
  Accepted: 'You have already booked this offer.',
  Canceled: 'Your host has withdrawn this offer.',
  Declined: 'You have already declined this offer.',
  Expired: 'This offer has expired.',
};

function describeNews(status: BookingSpecialOfferStatus, hadOffer: boolean) {
  if (status !== BookingSpecialOfferStatus.Pending) return ENDINGS[status];
  const news = hadOffer ? 'changed this offer' : 'made you a special offer';
  return `Your host has ${news}. Please go back to see the latest.`;
}
