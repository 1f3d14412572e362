import type { ListingPriceFragment } from '@/core/graphql/generated';
import { DEFAULT_HOURLY_PRICE, DEFAULT_PER_GUEST_PRICE, DEFAULT_PER_GUEST_THRESHOLD } from './priceDefaults';

type Price = Pick<
  ListingPriceFragment,
  'pricing_scheme' | 'hourly_price' | 'price_per_guest' | 'price_per_guest_threshold'
>;

/** What a listing asks per guest, or would begin with if it changed to that: never nothing for an hour. */
export const getPerGuestTerms = (price: Price | null | undefined, maxGuests: number | null | undefined) => ({
  hourly_price: price?.hourly_price || DEFAULT_HOURLY_PRICE,
  // Only a listing that is priced per guest already may take more guests for nothing.
  price_per_guest:
    price?.price_per_guest || (price?.pricing_scheme === 'PER_GUEST' ? 0 : DEFAULT_PER_GUEST_PRICE),
  price_per_guest_threshold:
    price?.price_per_guest_threshold || Math.min(DEFAULT_PER_GUEST_THRESHOLD, maxGuests || Infinity),
});
