import type { Context } from '../context';
import { countries } from '../data/countries';
import { isLive, type Listing, stillsOf } from '../data/Listing';
import { averageRating, reviewsOfListing } from '../data/ratings';

/** Enough for one picture in each of the guide's groups. */
const PHOTOS = 6;
const EXAMPLES = 3;

/** The best loved places of other hosts near the one who asks, each of another kind. */
export function exemplaryListings({ world, region, viewer }: Context): Listing[] {
  const ratingOf = ({ id }: Listing) => averageRating(reviewsOfListing(world, id));
  const candidates = world.listings
    .filter(
      (listing) =>
        isLive(listing) &&
        !listing.stealth &&
        listing.hostId !== viewer?.id &&
        countries[listing.address.country].endpoint === region &&
        stillsOf(listing).length >= PHOTOS,
    )
    .map((listing) => ({ listing, reviews: reviewsOfListing(world, listing.id).length }))
    .filter(({ reviews }) => reviews >= 5)
    .sort((one, other) => ratingOf(other.listing) - ratingOf(one.listing) || other.reviews - one.reviews)
    .map(({ listing }) => listing);
  const ofEachKind = candidates.filter(
    ({ type }, index) => candidates.findIndex((other) => other.type === type) === index,
  );
  // Most hosts have a pool, so that comes first.
  return ofEachKind.sort((a, b) => Number(b.type === 'pool') - Number(a.type === 'pool')).slice(0, EXAMPLES);
}

export function groupPhotos(listing: Listing, origin: string) {
  const urls = stillsOf(listing).map(({ path }) => origin + path);
  return {
    coverPhoto: urls.slice(0, 1),
    accentShots: urls.slice(1, 3),
    loungeAreas: urls.slice(3, 4),
    additionalSpaces: urls.slice(4, 5),
    amenities: urls.slice(5),
  };
}
