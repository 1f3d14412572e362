import { type BookingPrice, type Party, type PriceCut, partySize } from '../data/Booking';
import type { Cents } from '../data/countries';
import { isOffered, type Listing, type ListingAmenity, type PromoCode, titleOf } from '../data/Listing';
import type { HostPass } from '../data/Pass';
import type { PassCover } from '../passes/coverWithPass';
import { type Discount, discountsOn, takeOff } from './discounts';
import { fees, guestFee, percentOf } from './fees';
import { hoursBetween, visitOccasion } from './Occasion';
import { pricedOn } from './pricedOn';
import { isDaily, rateFor } from './rates';

export interface PriceRequest {
  start: Date;
  end: Date;
  party: Party;
  bookedAt: Date;
  amenityIds?: number[];
  promo?: Pick<PromoCode, 'code' | 'id' | 'percentOff'>;
  /** From `openingPercentOf`. */
  openingPercent?: number;
  /** What the host offers this guest, in percent. */
  hostDiscount?: number;
  /** The host's own price for this visit, in place of the listing's. */
  specialOffer?: Cents;
  /** What the guest's pass covers, from `coverWithPass`. */
  cover?: PassCover;
  /** A pass that the guest starts with this booking. */
  upsell?: Pick<HostPass, 'discountPercent'>;
  /** The guest's credits, of which as much is used as there is to pay. */
  credit?: Cents;
  /** For members. */
  freeOfFees?: boolean;
}

// A global is slow to reach inside Jest, and a new world has 1,700 bookings to price.
const { min, round } = Math;

const sum = (parts: { amount: Cents }[]): Cents => parts.reduce((total, { amount }) => total + amount, 0);

function extraPrice({ price, priceType }: ListingAmenity, guests: number, hours: number): Cents {
  return round(price * { Flat: 1, PerGuest: guests, PerHour: hours }[priceType]);
}

/** Discounts that come off a booking rather than the price that everybody is shown. */
function personalDiscounts({
  openingPercent = 0,
  hostDiscount = 0,
  promo,
  upsell,
}: PriceRequest): Discount[] {
  const discounts: Discount[] = [];
  if (openingPercent > 0)
    discounts.push({ kind: 'opening', title: 'Grand opening discount', percent: openingPercent });
  if (hostDiscount > 0)
    discounts.push({ kind: 'host', title: 'Discount from the host', percent: hostDiscount });
  if (promo && promo.percentOff > 0)
    discounts.push({
      kind: 'promo',
      title: `Promo code ${promo.code}`,
      percent: promo.percentOff,
      promoId: promo.id,
    });
  if (upsell && upsell.discountPercent > 0)
    discounts.push({ kind: 'upsell', title: 'Monthly pass discount', percent: upsell.discountPercent });
  return discounts;
}

/** The rent of the listing, without extras: its parts, and what comes off it. */
function priceRent(anyDay: Listing, request: PriceRequest) {
  const { start, end, party, bookedAt, specialOffer, cover } = request;
  if (specialOffer !== undefined)
    return { rate: specialOffer, base: specialOffer, extraGuests: 0, guestsIncluded: null, cuts: [] };

  const occasion = visitOccasion(anyDay, start, end, bookedAt);
  const listing = pricedOn(anyDay, occasion);
  const guests = partySize(party);
  const units = isDaily(listing.pricing) ? 1 : hoursBetween(start, end);
  const amountAt = (rate: Cents) => round(rate * units);
  const discounts = discountsOn(listing, occasion).concat(personalDiscounts(request));

  const { base: rate, extraGuests, guestsIncluded } = rateFor(listing.pricing, guests);
  const full = amountAt(rate + extraGuests);
  const left = takeOff(rate + extraGuests, discounts).map(amountAt);
  const cuts: PriceCut[] = discounts.map((discount, index) =>
    Object.assign(discount, { amount: (left[index - 1] ?? full) - (left[index] ?? 0) }),
  );

  if (cover && cover.coveredMinutes > 0) {
    const covered = rateFor(listing.pricing, guests - cover.excludedGuests);
    const asked = covered.base + covered.extraGuests;
    const amount = amountAt(takeOff(asked, discounts).at(-1) ?? asked);
    const share = cover.coveredMinutes / cover.bookedMinutes;
    cuts.push({ kind: 'pass', title: 'Covered by the pass', amount: round(amount * share) });
  }
  const base = amountAt(rate);
  return { rate, base, extraGuests: full - base, guestsIncluded, cuts };
}

/** What the rent and the extras come to, with the fees, and less the credits that there are. */
function addFees(
  subtotal: Cents,
  { guests, credit, isFree }: { guests: number; credit: Cents; isFree: boolean },
) {
  const fullFee = guestFee(subtotal, guests);
  const waivedFee = isFree ? fullFee : 0;
  const serviceFee = fullFee - waivedFee;
  const credits = min(credit, subtotal + serviceFee);
  const hostFee = percentOf(subtotal, fees.hostPercent);
  return {
    subtotal,
    serviceFee,
    waivedFee,
    credits,
    total: subtotal + serviceFee - credits,
    hostFee,
    hostEarnings: subtotal - hostFee,
  };
}

/** What a booking costs once the pass that was to start with it is turned down. */
export function withoutUpsell(price: BookingPrice): BookingPrice {
  const { cuts, guests, credits, waivedFee } = price;
  const isKept = ({ kind }: PriceCut) => kind !== 'upsell';
  const subtotal = price.subtotal + sum(cuts.filter((cut) => !isKept(cut)));
  return {
    ...price,
    cuts: cuts.filter(isKept),
    ...addFees(subtotal, { guests, credit: credits, isFree: waivedFee > 0 }),
  };
}

/** What the booking is cheaper for that pass, with the fee on it. It is due once the pass is turned down. */
export const savedByUpsell = (price: BookingPrice): Cents => withoutUpsell(price).total - price.total;

/** The one place where a booking's price is worked out. Whether it may be booked is the caller's question. */
export function priceBooking(listing: Listing, request: PriceRequest): BookingPrice {
  const { start, end, party, amenityIds = [] } = request;
  const { specialOffer, cover, credit = 0 } = request;
  const hours = hoursBetween(start, end);
  const guests = partySize(party);
  const rent = priceRent(listing, request);

  // The host's own price is for everything, and a pass can bring some of them. Discounts never come off the extras.
  const isIncluded = ({ id }: ListingAmenity) =>
    specialOffer !== undefined || !!cover?.coveredAmenityIds.includes(id);
  const extras = listing.amenities
    .filter((offer) => offer.price > 0 && isOffered(offer) && amenityIds.includes(offer.id))
    .map((offer) => ({
      id: offer.id,
      price: offer.price,
      priceType: offer.priceType,
      title: titleOf(offer),
      amount: isIncluded(offer) ? 0 : extraPrice(offer, guests, hours),
    }));

  const subtotal = rent.base + rent.extraGuests + sum(extras) - sum(rent.cuts);
  const charge = addFees(subtotal, { guests, credit, isFree: !!request.freeOfFees });
  const { deposit } = listing;
  return {
    hours,
    isDaily: isDaily(listing.pricing),
    isSpecialOffer: specialOffer !== undefined,
    guests,
    extras,
    deposit: deposit && guests >= deposit.fromGuests ? deposit.amount : 0,
    // One by one: with spreads in their place, V8 takes several times as long, and a world has 1,700 bookings.
    rate: rent.rate,
    base: rent.base,
    extraGuests: rent.extraGuests,
    guestsIncluded: rent.guestsIncluded,
    cuts: rent.cuts,
    subtotal,
    serviceFee: charge.serviceFee,
    waivedFee: charge.waivedFee,
    credits: charge.credits,
    total: charge.total,
    hostFee: charge.hostFee,
    hostEarnings: charge.hostEarnings,
  };
}
