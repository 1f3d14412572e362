import type { Listing, ListingType } from '../data/Listing';
import { bookingById } from '../data/lookups';
import { reviewsOfListing } from '../data/ratings';
import { bookingReasons } from '../data/tables/bookingReasons';
import { listingTypes } from '../data/tables/listingTypes';
import type { World } from '../data/World';

export const purposesOf = (type: ListingType) => listingTypes[type].reasons.filter((key) => key !== 'other');

/** What a space is great for is what its reviewers came for, until its host knows better. */
export function greatFor(world: World, listing: Listing): string[] {
  const reasons = reviewsOfListing(world, listing.id).map(
    ({ bookingId }) => bookingById(world, bookingId).reason?.label,
  );
  // A listing whose type has changed may have been great for something else.
  const fitting = purposesOf(listing.type).map((key) => bookingReasons[key].label);
  const named = listing.greatFor ?? [...new Set(reasons)].filter((label) => label !== undefined);
  const shown = named.filter((label) => fitting.includes(label));
  return listing.greatFor ? shown : shown.slice(0, 5);
}
