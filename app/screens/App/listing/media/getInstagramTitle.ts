/*
 * Builds the title for a host's Instagram pictures, with general words when no listing is given.
 */
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';

export function getInstagramTitle(listing?: Pick<ListingRecord, 'user' | 'listingType'>) {
  if (!listing) return 'Instagram Photos';
  const host = listing.user.firstname;
  // A first name ending in a small "s" takes the apostrophe alone.
  const possessive = host.endsWith('s') ? "'" : "'s";
  return `See ${host}${possessive} ${arenaForListingType(listing.listingType.name)} on Instagram`;
}
