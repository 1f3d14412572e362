import { searchStore, useSearchStore } from '@/core/stores/searchStore';
import { userStore, useUserStore } from '@/core/stores/userStore';

/**
 * With `isInAllIn`, prices are shown with all fees included, whatever the kind of space. While drawing, take
 * `useIsInAllPricing`.
 */
export function isInAllPricing() {
  const { userIsLagunexPremiumActive, userPaysNoFeeAt } = userStore.getState();
  const isInExperiment = searchStore.getState().allInPricing;
  return {
    isUserPremiumActive: userIsLagunexPremiumActive(),
    isInExperiment,
    isInAllIn: userPaysNoFeeAt() || isInExperiment,
  };
}

export function useIsInAllPricing() {
  const paysNoFee = useUserStore((state) => state.userPaysNoFeeAt());
  const isInExperiment = useSearchStore((state) => state.allInPricing);
  return paysNoFee || isInExperiment;
}
