/*
 * Decides whether the promotion sheet may come, and loads its script only then. The popup must be
 * due, the offer must prove to be unlocked, and a user must be known. The first two checks are
 * handed onDismiss, so that a refusal lets the queue go on.
 */
import { useEffect, useState } from 'react';
import { lazyPiece } from '@/components/lazyPiece';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { usePopupTurn, useTurn } from '@/components/sheet/queue/useTurn';
import { RoleEnum } from '@/core/enums/account';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { PopupNames } from '@/core/popups/PopupNames';
import { useUserStore } from '@/core/stores/userStore';
import { hasPendingPromotionBookingId } from '@/domain/referrals/promotionUnlockedSheet';
import { useReferralMilestonesLoaded, useReferralMilestonesLocked } from '@/domain/referrals/referralAmounts';
import { useReferralOffer } from '@/domain/referrals/useReferralOffer';
import type { PromotionSheetProps } from './PromotionSheet';

const PromotionSheet = lazyPiece<PromotionSheetProps>(() => require('./PromotionSheet').PromotionSheet);

/** Tells the guest, once, that inviting friends pays from now on. */
export function PromotionUnlockedBottomSheet(props: QueuedSheetProps) {
  return usePopupTurn(PopupNames.GUEST_REFERRAL, props.onDismiss) && <UnlockedPromotion {...props} />;
}

function UnlockedPromotion({ onDismiss }: QueuedSheetProps) {
  const userId = useUserStore(({ user }) => user?.id);
  const isHostView = useUserStore(({ user }) => user?.role === RoleEnum.Host);
  return useTurn(useIsUnlocked(userId, isHostView), onDismiss) && userId ? (
    <PromotionSheet userId={userId} isHostView={isHostView} onDismiss={onDismiss} />
  ) : null;
}

/** Undefined while that may still change. */
function useIsUnlocked(userId: string | undefined, isHostView: boolean) {
  const isOn = useFeatureFlag(FeatureFlags.GUEST_REFERRAL_V2);
  const isLoaded = useReferralMilestonesLoaded();
  const isLocked = useReferralMilestonesLocked();
  const { friendCredit, friendReward } = useReferralOffer(isHostView);

  // The milestones may not know yet of the booking that has unlocked them.
  const [hasNewBooking, setHasNewBooking] = useState<boolean>();
  // Only looks whether a booking is pending. PromotionSheet takes it out of storage when it opens.
  useEffect(() => {
    if (userId) void hasPendingPromotionBookingId(userId).then(setHasNewBooking);
  }, [userId]);

  if (!isOn) return false;
  // Both amounts are needed, as the sheet's texts name them.
  if (isLoaded && !isLocked && friendCredit != null && friendReward != null) return true;
  // Locked milestones are final only if no booking is pending. With one, the answer stays
  // undefined, so that milestones arriving a moment later can still open the sheet.
  return isLoaded && hasNewBooking === false ? false : undefined;
}
