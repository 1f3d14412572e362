import type { Listing } from './Listing';
import type { Review } from './Review';
import { averageRating } from './ratings';

/** A listing's award badges, earned by its reviews. "choice-2" has been the guests' choice twice. */
export function awardsOf({ rules, amenities }: Listing, reviews: Review[]): string[] {
  const rating = averageRating(reviews);
  if (reviews.length < 4 || rating < 4.8) return [];
  if (reviews.length >= 10) return [rating >= 4.9 ? 'ultimate' : 'choice-2'];
  if (rules.pets === 'InSpace') return ['pets'];
  const hasPlaythings = amenities.some(({ amenity }) => ['POOL_TOYS', 'PLAYGROUND'].includes(amenity.icon));
  if (rules.infants && hasPlaythings) return ['family'];
  return reviews.length >= 6 ? ['choice-1'] : [];
}
