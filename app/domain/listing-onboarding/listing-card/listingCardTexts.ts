import pluralize from 'pluralize';
import type { LiveListingFragment } from '@/core/graphql/generated';

type Listing = Pick<LiveListingFragment, 'city' | 'state' | 'max_guests'>;
type PriceTier = { max_guests?: number | null; hourly_price?: number | null };

/** A place that is not known yet leaves no comma behind. */
export const writePlace = (listing?: Partial<Listing> | null) =>
  [listing?.city, listing?.state].filter(Boolean).join(', ');

export const writePlaceAndGuests = (listing?: Partial<Listing> | null, separator = ' .  ') =>
  [writePlace(listing), listing?.max_guests ? pluralize('guest', listing.max_guests, true) : '']
    .filter(Boolean)
    .join(separator);

/** What the smallest group pays. */
export function writeStartingPrice(tiers?: readonly PriceTier[] | null) {
  const [smallest] = (tiers ?? [])
    .filter(({ hourly_price }) => !!hourly_price)
    .sort((one, other) => (one.max_guests ?? 0) - (other.max_guests ?? 0));
  return smallest ? `From $${smallest.hourly_price}/ hour` : '';
}
