import { formatReferralPayoutAmount as format } from './formatReferralPayoutAmount';
import { useGuestFriendReferralBookingMinimumAmount } from './referralAmounts';
import { useReferralOffer } from './useReferralOffer';

/** The offer as it is written. Whatever would name a missing amount is left out. */
export function useOfferTexts(isHostView: boolean) {
  const offer = useReferralOffer(isHostView);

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
