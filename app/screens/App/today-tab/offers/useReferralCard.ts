/*
 * Builds the content of the invitation card from a feature flag, the user's role and the referral
 * amounts. The flag picks one of two wordings, and both name the real amounts only once these have
 * loaded.
 */
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useUserStore } from '@/core/stores/userStore';
import { formatReferralPayoutAmount } from '@/domain/referrals/formatReferralPayoutAmount';
import { useReferralMilestonesLoaded, useReferralPayoutAmount } from '@/domain/referrals/referralAmounts';
import type { WhatsNewContent } from './WhatsNewCard';

/** The invitation to invite. Until the amounts are known, its words do without them. */
export function useReferralCard(): WhatsNewContent {
  const isSecondGeneration = useFeatureFlag(FeatureFlags.GUEST_REFERRAL_V2);
  // A visitor without an account counts as a guest.
  const role = useUserStore(({ user }) => (user?.role === 'Host' ? 'Host' : 'Guest'));
  const isLoaded = useReferralMilestonesLoaded();
  const giftAmount = useReferralPayoutAmount(role, 'Guest', 'REFERRED');
  const gift = formatReferralPayoutAmount(giftAmount);
  const reward = formatReferralPayoutAmount(useReferralPayoutAmount(role, 'Guest', 'REFERRER'));
  // One missing amount makes both count as unknown, so the card does not mix a real amount with a
  // standing one.
  const isKnown = isLoaded && !!gift && !!reward;

  if (isSecondGeneration) {
    // The number goes to the gift card and the formatted text into the sentence. Null keeps the
    // gift card but without an amount.
    return {
      label: 'FREE SWIMS',
      title: isKnown ? `Get ${reward} credit` : 'Get credit',
      description: `After you gift a friend ${isKnown ? gift : 'credit'} (on us!)`,
      action: 'earn-credits',
      giftAmount: isKnown ? giftAmount : null,
    };
  }
  return {
    label: 'Earn credits',
    title: isKnown ? `Give ${gift}, Get ${reward}` : 'Give $10, Get $10',
    description: `Earn a ${isKnown ? reward : '$10'} credit when a friend you invite books a Lagunex.`,
    graphic: 'InviteFriends',
    action: 'earn-credits',
  };
}
