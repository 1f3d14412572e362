import { searchStore, useSearchStore } from '@/core/stores/searchStore';
import { userStore, useUserStore } from '@/core/stores/userStore';

/** With `isInAllIn`, prices are shown with all fees included. While drawing, take `useIsInAllPricing`. */
export function isInAllPricing() {
  const isUserPremiumActive = userStore.getState().userIsLagunexPremiumActive();
  const isInExperiment = searchStore.getState().allInPricing;
  return { isUserPremiumActive, isInExperiment, isInAllIn: isUserPremiumActive || isInExperiment };
}

export function useIsInAllPricing() {
  const isPremium = useUserStore((state) => state.userIsLagunexPremiumActive());
  const isInExperiment = useSearchStore((state) => state.allInPricing);
  return isPremium || isInExperiment;
}
