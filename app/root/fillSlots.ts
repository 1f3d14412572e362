import { ProfileReviewsSlot } from '@/components/avatar/ProfileReviewsSlot';
import { lazyPiece } from '@/components/lazyPiece';
import { FavoritesSavedSlot } from '@/components/toast/FavoritesSavedSlot';

const FavoritesSaved = lazyPiece(() => require('@/domain/favorites/FavoritesSaved').FavoritesSaved);
const ProfilePopupReviews = lazyPiece(
  () => require('@/domain/reviews/ProfilePopupReviews').ProfilePopupReviews,
);

/** Hands the kit the pieces that it draws but may not import. */
export function fillSlots() {
  FavoritesSavedSlot.fill(() => FavoritesSaved);
  ProfileReviewsSlot.fill(() => ProfilePopupReviews);
}
