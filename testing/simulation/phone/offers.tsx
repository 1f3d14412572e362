/*
 * Opens a special offer from a booking, turns it down and reads its status. openOffer remembers
 * the offer's id in the module, and turnOfferDown sends that id along, so an offer should be
 * opened before it is declined.
 */
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import { clientRef } from '@/core/graphql/clientRef';
import { showError } from '@/core/toast/showError';
import { sendDecline } from '@/screens/App/checkout/footer/sendDecline';
import { specialOfferToCheckout } from '@/screens/App/messages/booking/chatHeaders';
import * as app from './app';
import { isStillOffered, openCheckout, type Visit } from './checkout';
import { loadBooking } from './loadBooking';

let openedId: string | undefined;

/** From its conversation. Nothing where none is open. */
export async function openOffer(bookingId: number): Promise<Visit | undefined> {
  const booking = await loadBooking(bookingId);
  const offer = booking?.booking_special_offer;
  // Only a pending offer opens a checkout. Otherwise openedId keeps its earlier value.
  if (!booking || offer?.status !== BookingSpecialOfferStatus.Pending) return undefined;
  openedId = String(offer.id);
  const checkout = specialOfferToCheckout(offer, booking);
  const visit = { ...checkout, listingId: Number(booking.poolPrivate.id) };
  await openCheckout(visit);
  return visit;
}

export const turnOfferDown = (bookingId: number) =>
  app.settle(async () => {
    const { client } = clientRef;
    // Asked again right before declining, since the offer may have ended after it was opened; then
    // nothing is sent or said.
    if (!client || !(await isStillOffered())) return;
    const { done, message } = await sendDecline(client, bookingId, openedId);
    if (message) showError(message);
    else if (done) app.say('Declined.');
  });

export const readOfferStatus = async (bookingId: number) =>
  (await loadBooking(bookingId))?.booking_special_offer?.status;
