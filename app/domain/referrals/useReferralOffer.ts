import { useReferralPayoutAmount, useReferralThresholdAmount } from './referralAmounts';

export type ReferralOffer = ReturnType<typeof useReferralOffer>;

/** What the user and those they invite are promised, as far as it is known. */
export function useReferralOffer(isHostView: boolean) {
  const viewer = isHostView ? 'Host' : 'Guest';
  return {
    friendCredit: useReferralPayoutAmount(viewer, 'Guest', 'REFERRED'),
    friendReward: useReferralPayoutAmount(viewer, 'Guest', 'REFERRER'),
    hostReward: useReferralPayoutAmount(viewer, 'Host', 'REFERRER'),
    /** What an invited host must earn first. */
    hostThreshold: useReferralThresholdAmount('REFERRER', 'host_earnings', isHostView ? 'HOST' : 'GUEST'),
  };
}
