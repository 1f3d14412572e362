import type { Listing } from '../data/Listing';
import { bookingById } from '../data/lookups';
import { reviewsOfListing } from '../data/ratings';
import type { World } from '../data/World';

/** What a space is great for is what its reviewers came for, until its host knows better. */
export function greatFor(world: World, listing: Listing): readonly string[] {
  if (listing.greatFor) return listing.greatFor;
  const reasons = reviewsOfListing(world, listing.id).flatMap(
    ({ bookingId }) => bookingById(world, bookingId).reason?.label ?? [],
  );
  return [...new Set(reasons)].filter((label) => label !== 'Other').slice(0, 5);
}
