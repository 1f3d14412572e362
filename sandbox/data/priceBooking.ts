/*
 * Works out what a visit costs the guest and earns the host, from nothing but the listing and the
 * request. `priceBooking` takes the rent from `rent`, adds the extras, takes off the discounts and
 * sets both fees on what is left. Products are rounded to whole cents at each step, and later
 * steps build on the rounded amounts, so the parts add up to the total.
 */
import { type BookingPrice, type Party, partySize } from './Booking';
import type { Cents } from './countries';
import type { Listing, ListingAmenity, Pricing } from './Listing';
import { dayIn, HOUR, weekdayOf } from './time';

/**
 * The rate for large parties replaces the usual one for the whole subtotal: 15 guests pay 15% of
 * 22500, which is 3375.
 */
export const fees = { guestPercent: 10, largePartyPercent: 15, largePartyFrom: 15, hostPercent: 15 };

export interface PriceRequest {
  start: Date;
  end: Date;
  party: Party;
  amenityIds?: number[];
  promoPercent?: number;
}

const percentOf = (amount: Cents, percent: number): Cents => Math.round((amount * percent) / 100);

/** The price that a listing is advertised from: by the hour, or by the day where it is let by the day. */
export function startingPrice(pricing: Pricing): Cents {
  if (pricing.scheme === 'DAILY') return pricing.daily;
  return pricing.scheme === 'TIERED' ? pricing.tiers[0].hourly : pricing.hourly;
}

function rent(pricing: Pricing, guests: number, hours: number): { base: Cents; extraGuests: Cents } {
  switch (pricing.scheme) {
    case 'DAILY':
      return { base: pricing.daily, extraGuests: 0 };
    case 'TIERED': {
      // The tiers must be sorted by `minGuests`, lowest first, since the last one that fits wins.
      // A party too small for the first tier still pays its rate.
      const tier = pricing.tiers.findLast(({ minGuests }) => minGuests <= guests) ?? pricing.tiers[0];
      return { base: Math.round(tier.hourly * hours), extraGuests: 0 };
    }
    case 'PER_GUEST':
      return {
        base: Math.round(pricing.hourly * hours),
        extraGuests: Math.round(
          Math.max(0, guests - pricing.includedGuests) * pricing.extraGuestHourly * hours,
        ),
      };
  }
}

function amenityPrice({ price, priceType }: ListingAmenity, guests: number, hours: number): Cents {
  return Math.round(price * { Flat: 1, PerGuest: guests, PerHour: hours }[priceType]);
}

/** The one place where a booking's price is worked out. Whether it may be booked is the caller's question. */
export function priceBooking(listing: Listing, request: PriceRequest): BookingPrice {
  const { start, end, party, amenityIds = [], promoPercent = 0 } = request;
  const hours = (end.getTime() - start.getTime()) / HOUR;
  const guests = partySize(party);

  const { base, extraGuests } = rent(listing.pricing, guests, hours);
  // Goes through the listing's extras and not the ids, so an id sent twice counts once, and one
  // that is unknown or switched off is dropped without an error.
  const amenities = listing.amenities
    .filter(({ id, enabled }) => enabled && amenityIds.includes(id))
    .reduce((sum, amenity) => sum + amenityPrice(amenity, guests, hours), 0);

  // Discounts come off the rent, one after the other, and never off the extras.
  const weekday = weekdayOf(dayIn(listing.timeZone, start));
  const dayDiscount = percentOf(base + extraGuests, listing.dayDiscounts[weekday] ?? 0);
  // 20% and then 10% off 15000 take 3000 and 1200, not 4500 together.
  const promoDiscount = percentOf(base + extraGuests - dayDiscount, promoPercent);

  const subtotal = base + extraGuests + amenities - dayDiscount - promoDiscount;
  const serviceFee = percentOf(
    subtotal,
    guests >= fees.largePartyFrom ? fees.largePartyPercent : fees.guestPercent,
  );
  const hostFee = percentOf(subtotal, fees.hostPercent);
  const { deposit } = listing;
  // The deposit stands beside the total and is not part of it.
  return {
    hours,
    base,
    extraGuests,
    amenities,
    dayDiscount,
    promoDiscount,
    subtotal,
    serviceFee,
    total: subtotal + serviceFee,
    hostFee,
    hostEarnings: subtotal - hostFee,
    deposit: deposit && guests >= deposit.fromGuests ? deposit.amount : 0,
  };
}
