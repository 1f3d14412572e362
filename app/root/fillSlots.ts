import { ProfileReviewsSlot } from '@/components/avatar/ProfileReviewsSlot';
import { FavoritesSavedSlot } from '@/components/toast/FavoritesSavedSlot';

/** Hands the kit the pieces that it draws but may not import. */
export function fillSlots() {
  FavoritesSavedSlot.fill(() => require('@/screens/App/favorites/FavoritesSaved').FavoritesSaved);
  ProfileReviewsSlot.fill(
    () => require('@/screens/App/listing/reviews/ProfilePopupReviews').ProfilePopupReviews,
  );
}
