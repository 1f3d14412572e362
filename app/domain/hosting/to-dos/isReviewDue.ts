import type { ReviewBadge } from './toDoStore';

/** The badges may be another listing's, and then say nothing about this one. */
export const isReviewDue = (
  badge: ReviewBadge | false | undefined,
  listingId: unknown,
): badge is ReviewBadge => !!badge && badge.needsReview && `${badge.listingId}` === `${listingId}`;
