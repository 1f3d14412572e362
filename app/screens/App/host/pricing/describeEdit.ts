/*
 * Turns a request to edit a price into the props of the number dialog: title, starting value,
 * suffix and limits. Edits of a tier take their value from the tier in the request, and the others
 * read it from the listing's prices.
 */
import { managePricing } from 'korvane';
import { getGuestStringV2 } from '@/domain/listing-pricing/guestTexts';
import type { ListingPrices, PriceEditRequest } from './ListingPrices';

const { base, additional } = managePricing.perGuest;

/** What the dialog asks for, and what it begins with. */
export function describeEdit(edit: PriceEditRequest, prices: ListingPrices, maxGuests?: number) {
  switch (edit.type) {
    // Tiers are titled by their group size, with an empty title if there is no text for it.
    case 'tier':
      return {
        title: getGuestStringV2(edit.tier.min_guests, edit.tier.max_guests) ?? '',
        defaultVal: edit.tier.hourly_price,
        suffix: '/hr',
      };
    case 'dailyTier':
      return {
        title: getGuestStringV2(edit.tier.min_guests, edit.tier.max_guests) ?? '',
        defaultVal: edit.tier.daily_price,
        suffix: '/day',
      };
    case 'baseHourlyPrice':
      return { title: base, defaultVal: prices.baseHourlyPrice, suffix: '/hr' };
    case 'pricePerGuest':
      return { title: additional.title, defaultVal: prices.pricePerGuest, suffix: '/hr', min: 0 };
    // The one case that asks for a number of guests instead of money, and the only use of
    // maxGuests. At least one guest must be included in the base price.
    case 'pricePerGuestThreshold':
      return {
        title: 'Guests in the base price',
        defaultVal: prices.pricePerGuestThreshold,
        suffix: 'guests',
        isCount: true,
        min: 1,
        max: maxGuests,
      };
    case 'dailyPrice':
      return { title: 'Full day price', defaultVal: prices.dailyPrice, suffix: '/day' };
  }
}
