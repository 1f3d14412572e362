/*
 * Writes the short lines of text on a listing's card: where it is, how many guests fit and what it
 * costs from. Missing parts drop out together with their separators, and a listing without any
 * gives an empty string.
 */
import pluralize from 'pluralize';
import type { LiveListingFragment } from '@/core/graphql/generated';
import { Localization } from '@/core/localization/Localization';

type Listing = Pick<LiveListingFragment, 'city' | 'state' | 'max_guests'>;
type PricedListing = Pick<LiveListingFragment, 'country_code' | 'currentPoolPrice'>;

/** A place that is not known yet leaves no comma behind. */
export const writePlace = (listing?: Partial<Listing> | null) =>
  [listing?.city, listing?.state].filter(Boolean).join(', ');

/**
 * A limit of 0 or none is left out.
 */
export const writePlaceAndGuests = (listing?: Partial<Listing> | null, separator = ' .  ') =>
  [writePlace(listing), listing?.max_guests ? pluralize('guest', listing.max_guests, true) : '']
    .filter(Boolean)
    .join(separator);

/** What the smallest group pays. */
export function writeStartingPrice(listing?: PricedListing | null) {
  // Filtering makes a new array, so the sort leaves the listing's own tiers in their order.
  const [smallest] = (listing?.currentPoolPrice?.price_tiers ?? [])
    .filter(({ hourly_price }) => !!hourly_price)
    .sort((one, other) => (one.max_guests ?? 0) - (other.max_guests ?? 0));
  if (!smallest) return '';
  return `From ${Localization(listing?.country_code).formatCurrency(smallest.hourly_price)}/ hour`;
}
