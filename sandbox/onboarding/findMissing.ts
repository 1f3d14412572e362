/*
 * Checks a listing in a fixed order and returns the first gap as a sentence for the host, or
 * undefined if there is none, so several gaps come up one at a time.
 */
import { type Listing, stillsOf } from '../data/Listing';
import { startingPrice } from '../pricing/rates';

/** What a listing still lacks before guests may see it, in words for its host. */
export function findMissing(listing: Listing, leastPhotos: number): string | undefined {
  // With 6 wanted and 5 there, this is 1 and the message uses the singular; zero or less passes.
  const photos = leastPhotos - stillsOf(listing).length;
  if (!listing.address.city) return 'Please tell us where your listing is before you go live.';
  if (photos > 0) return `Please add ${photos} more ${photos === 1 ? 'photo' : 'photos'} before you go live.`;
  if (!listing.title.trim()) return 'Please give your listing a title before you go live.';
  if (listing.maxGuests < 1) return 'Please say how many guests you can host before you go live.';
  if (startingPrice(listing.pricing) < 1) return 'Please set a price before you go live.';
  return undefined;
}
