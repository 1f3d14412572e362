/*
 * Gives a listing at most one badge: too few or too low reviews end it at once, and after that the
 * first check that fits wins.
 */
import type { Listing } from './Listing';
import type { Review } from './Review';
import { averageRating } from './ratings';

/** A listing's award badges, earned by its reviews. "choice-1" ranks above "choice-2". */
export function awardsOf({ rules, amenities }: Listing, reviews: Review[]): string[] {
  if (reviews.length < 4 || averageRating(reviews) < 4.8) return [];
  if (reviews.length >= 10) return ['ultimate'];
  if (rules.pets === 'InSpace') return ['pets'];
  const hasPlaythings = amenities.some(({ amenity }) => ['POOL_TOYS', 'PLAYGROUND'].includes(amenity.icon));
  if (rules.infants && hasPlaythings) return ['family'];
  // Four to nine reviews get this far, so "choice-3" means exactly four.
  return [reviews.length >= 6 ? 'choice-1' : reviews.length === 5 ? 'choice-2' : 'choice-3'];
}
