import type { ProfileReviewsSlotProps } from '@/components/avatar/ProfileReviewsSlot';
import { ProfileReviews } from './ProfileReviews';
import { useListingOrUserReviews } from './useListingOrUserReviews';

export function ProfilePopupReviews({ userId, listingId, ...profile }: ProfileReviewsSlotProps) {
  const { reviews, reviewsLoading, hasMoreReviews, totalReviewCount, handleFetchMoreReviews } =
    useListingOrUserReviews({ userId, listingId });

  return (
    <ProfileReviews
      {...profile}
      reviews={reviews}
      reviewsLoading={reviewsLoading}
      hasMoreReviews={hasMoreReviews}
      totalReviewCount={totalReviewCount}
      onLoadMoreReviews={handleFetchMoreReviews}
    />
  );
}
