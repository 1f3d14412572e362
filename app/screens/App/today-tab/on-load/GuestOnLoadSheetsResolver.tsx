import { lazyPiece } from '@/components/lazyPiece';
import { type QueuedSheetProps, SheetQueue } from '@/components/sheet/SheetQueue';
import { useIsInFront } from '@/components/sheet/useIsInFront';
import { useUserStore } from '@/core/stores/userStore';
import { LagunexPremiumOneTime } from './LagunexPremiumOneTime';
import { PromotionUnlockedBottomSheet } from './PromotionUnlockedBottomSheet';
import { useLocationStep } from './useLocationStep';

const PostBookingReview = lazyPiece<QueuedSheetProps>(
  () => require('@/screens/App/reviews/PostBookingReview').PostBookingReview,
);

/** In the order in which they are offered. */
const SHEETS = {
  'premium-one-time': LagunexPremiumOneTime,
  'post-booking-review': PostBookingReview,
  'promotion-unlocked': PromotionUnlockedBottomSheet,
};

/** What comes over Home by itself: the question for a place, and then one sheet after another. */
export function GuestOnLoadSheetsResolver() {
  const isReady = useLocationStep(useIsInFront());
  const userId = useUserStore(({ user }) => user?.id);
  return isReady && userId ? <SheetQueue key={userId} sheets={SHEETS} /> : null;
}
