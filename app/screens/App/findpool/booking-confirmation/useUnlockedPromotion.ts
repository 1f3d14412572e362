import { useEffect } from 'react';
import { userStore } from '@/core/stores/userStore';
import { markPromotionUnlockedSheetPending } from '@/domain/referrals/promotionUnlockedSheet';
import { referralMilestonesStore } from '@/domain/referrals/referralMilestonesStore';

/** A first booking opens the referral programme, of which the guest's home then tells. */
export function useUnlockedPromotion(bookingId: number) {
  useEffect(() => {
    const { user } = userStore.getState();
    const { locked, milestonesLoaded } = referralMilestonesStore.getState();
    // Until they are loaded they count as locked, for whoever has booked for years, too.
    if (user && locked && milestonesLoaded)
      void markPromotionUnlockedSheetPending(user.id, String(bookingId));
  }, [bookingId]);
}
