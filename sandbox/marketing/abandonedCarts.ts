import { refuse } from '../context';
import { areaState } from '../data/areaState';
import { type Listing, takesBookings } from '../data/Listing';
import { userById } from '../data/lookups';
import { DAY, dayEndIn, HOUR, shifted } from '../data/time';
import type { World } from '../data/World';
import { leftCartsOf } from './fans';
import { addCode } from './promoCodes';

/** What a host offers to guests who leave the checkout. */
export interface CartOffer {
  percentOff: number;
  /** How long its code is good for. */
  days: number;
  message: string;
  isActive: boolean;
}

/** By the listing's id. Without one, the host has never set it up. */
export const cartOffersOf = areaState((): Map<number, CartOffer> => new Map());

export const USUAL_OFFER: CartOffer = { percentOff: 20, days: 7, message: '', isActive: false };

/** When each was last switched on. */
const switchedOnAt = areaState((): Map<number, Date> => new Map());

export function saveCartOffer(world: World, listing: Listing, offer: CartOffer, now: Date): void {
  const { percentOff, days, message, isActive } = offer;
  if (percentOff < (isActive ? 1 : 0) || percentOff > 95) refuse('The discount is between 1% and 95%.');
  if (days < 1 || days > 30) refuse('The code can last 30 days at most.');
  if (message.length > 250) refuse('The note can have 250 characters at most.');
  if (isActive && !cartOffersOf(world).get(listing.id)?.isActive) switchedOnAt(world).set(listing.id, now);
  cartOffersOf(world).set(listing.id, offer);
}

interface CartMail {
  guestId: number;
  listingId: number;
  code: string;
  percentOff: number;
  message: string;
  at: Date;
  /** Each cart is answered once. */
  cartId: number;
}

/** No mail leaves the sandbox. They can be read at `/control/cart-mails`. */
export const cartMailsOf = areaState((): CartMail[] => []);

const SENT_AFTER = 4 * HOUR;

/** Four hours after a guest has left the checkout, they get the host's note, with a code that is theirs alone. */
export function mailLeftCarts(world: World, now: Date): void {
  for (const [listingId, { isActive, percentOff, days, message }] of cartOffersOf(world)) {
    const listing = world.listings.find(({ id }) => id === listingId);
    if (!listing || !isActive || !takesBookings(listing)) continue;
    const offeredAt = switchedOnAt(world).get(listingId) ?? world.createdAt;
    for (const { id: cartId, guestId, startedAt } of leftCartsOf(world, listing, now)) {
      const at = shifted(startedAt, SENT_AFTER);
      // Whoever left long before the offer was made has forgotten about it.
      const isDue = at <= now && shifted(at, DAY) > offeredAt;
      if (!isDue || cartMailsOf(world).some((mail) => mail.cartId === cartId)) continue;
      const { code } = addCode(world, listing, {
        code: `H-BACK${cartId}${userById(world, guestId)
          .firstName.replace(/[^a-z]/gi, '')
          .toUpperCase()}`.slice(0, 14),
        percentOff,
        redeemBy: dayEndIn(listing.timeZone, shifted(at, days * DAY)),
        maxRedemptions: 1,
        guestId,
      });
      cartMailsOf(world).push({ guestId, listingId, code, percentOff, message, at, cartId });
    }
  }
}
