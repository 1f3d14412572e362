import { ProfileReviewsSlot } from '@/components/avatar/ProfileReviewsSlot';

/** Hands the kit the pieces that it draws but may not import. */
export function fillSlots() {
  ProfileReviewsSlot.fill(
    () => require('@/screens/App/listing/reviews/ProfilePopupReviews').ProfilePopupReviews,
  );
}
