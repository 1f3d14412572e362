import { formatReferralPayoutAmount as format } from '@/domain/referrals/formatReferralPayoutAmount';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import {
  useGuestFriendReferralBookingMinimumAmount,
  useReferralPayoutAmount,
} from '@/domain/referrals/referralAmounts';

/** What this screen promises, as texts. One that is unknown is missing, and so is whatever would name it. */
export function useReferralOffer() {
  const viewer = useInviteFriendsV2().isHostView ? 'Host' : 'Guest';
  const giftAmount = useReferralPayoutAmount(viewer, 'Guest', 'REFERRED');

  return {
    giftAmount,
    gift: format(giftAmount),
    reward: format(useReferralPayoutAmount(viewer, 'Guest', 'REFERRER')),
    hostReward: format(useReferralPayoutAmount(viewer, 'Host', 'REFERRER')),
    /** What the friend's first booking has to exceed. */
    minimum: format(useGuestFriendReferralBookingMinimumAmount()),
  };
}
