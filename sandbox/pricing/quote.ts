import type { Cents } from '../data/countries';
import type { Listing } from '../data/Listing';
import type { User } from '../data/User';
import { discountsOn, takeOff } from './discounts';
import { guestFee, isFreeOfFees } from './fees';
import type { Occasion } from './Occasion';
import { pricedOn } from './pricedOn';
import { rateFor } from './rates';

export interface Quote {
  /** Before discounts. */
  full: Cents;
  asked: Cents;
}

/** What a party is told before it books, for an hour or the day. `priceBooking` multiplies the same figures. */
export function quote(anyDay: Listing, guests: number, occasion: Occasion): Quote {
  const listing = pricedOn(anyDay, occasion);
  const { base, extraGuests } = rateFor(listing.pricing, guests);
  const full = base + extraGuests;
  return { full, asked: takeOff(full, discountsOn(listing, occasion)).at(-1) ?? full };
}

/** The same price where fees are not shown apart. */
export function withGuestFee(
  amount: Cents,
  guests: number,
  listing: Listing,
  viewer: User | undefined,
): Cents {
  return isFreeOfFees(viewer, listing) ? amount : amount + guestFee(amount, guests);
}
