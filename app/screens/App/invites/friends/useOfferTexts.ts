import { formatReferralPayoutAmount as format } from '@/domain/referrals/formatReferralPayoutAmount';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { useGuestFriendReferralBookingMinimumAmount } from '@/domain/referrals/referralAmounts';
import { useReferralOffer } from '@/domain/referrals/useReferralOffer';

/** What this screen promises. One that is unknown is missing, and so is whatever would name it. */
export function useOfferTexts() {
  const offer = useReferralOffer(useInviteFriendsV2().isHostView);

  return {
    giftAmount: offer.friendCredit,
    gift: format(offer.friendCredit),
    reward: format(offer.friendReward),
    hostReward: format(offer.hostReward),
    threshold: format(offer.hostThreshold),
    /** What the friend's first booking has to exceed. */
    minimum: format(useGuestFriendReferralBookingMinimumAmount()),
  };
}
