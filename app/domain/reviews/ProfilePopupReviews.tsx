/*
 * Connects useListingOrUserReviews to ProfileReviews: the ids go to the hook, the other props
 * straight to the view.
 */
import type { ProfileReviewsSlotProps } from '@/components/avatar/ProfileReviewsSlot';
import { ProfileReviews } from './ProfileReviews';
import { useListingOrUserReviews } from './useListingOrUserReviews';

export function ProfilePopupReviews({ userId, listingId, ...profile }: ProfileReviewsSlotProps) {
  const {
    reviews,
    reviewsLoading,
    reviewsError,
    hasMoreReviews,
    totalReviewCount,
    handleFetchMoreReviews,
    retry,
  } = useListingOrUserReviews({ userId, listingId });

  // onRetry becomes a function only when there is an error; otherwise it is falsy, and an empty
  // list reads as "no reviews".
  return (
    <ProfileReviews
      {...profile}
      ofListing={!!listingId}
      reviews={reviews}
      reviewsLoading={reviewsLoading}
      hasMoreReviews={hasMoreReviews}
      totalReviewCount={totalReviewCount}
      onLoadMoreReviews={handleFetchMoreReviews}
      onRetry={reviewsError && retry}
    />
  );
}
