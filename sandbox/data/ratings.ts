import type { Review } from './Review';
import type { World } from './World';

export function reviewsOfListing(world: World, listingId: number): Review[] {
  return world.reviews.filter((review) => review.listingId === listingId && review.about === 'listing');
}

/** What guests wrote of this person's listings, and hosts of this person. */
export function reviewsOfUser(world: World, userId: number): Review[] {
  return world.reviews.filter((review) => review.recipientId === userId);
}

/** Of a stay, its host, its guest and whoever came along each write one. */
export const reviewBy = (world: World, authorId: number, bookingId: number): Review | undefined =>
  world.reviews.find((review) => review.bookingId === bookingId && review.authorId === authorId);

/** To two decimals; 0 without reviews. */
export function averageRating(reviews: Review[]): number {
  const sum = reviews.reduce((total, { rating }) => total + rating, 0);
  return reviews.length ? Math.round((100 * sum) / reviews.length) / 100 : 0;
}

/** What earns a listing its star. */
export function isWellLoved(reviews: Review[]): boolean {
  return reviews.length >= 5 && averageRating(reviews) >= 4.9;
}
