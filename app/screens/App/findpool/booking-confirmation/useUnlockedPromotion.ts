import { useEffect } from 'react';
import { userStore } from '@/core/stores/userStore';
import { markPromotionUnlockedSheetPending } from '@/domain/referrals/promotionUnlockedSheet';
import { referralMilestonesStore } from '@/domain/referrals/referralMilestonesStore';

/** A first booking opens the referral programme, of which the guest's home then tells. */
export function useUnlockedPromotion(bookingId: number) {
  useEffect(() => {
    const { user } = userStore.getState();
    const { locked } = referralMilestonesStore.getState();
    if (user && locked) void markPromotionUnlockedSheetPending(user.id, String(bookingId));
  }, [bookingId]);
}
