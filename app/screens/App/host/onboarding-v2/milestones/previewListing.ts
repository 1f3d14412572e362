/*
 * Navigates to the listing's details page, reading the id from the store at the time of the call,
 * so no hook is needed.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { onboardingStore } from '@/core/onboarding/onboardingStore';

/** Opens the listing as guests will see it. */
export function previewListing(fromScreen: EnteredFrom = EnteredFrom.HostOnboardingFlow) {
  const { listingId } = onboardingStore.getState();
  // Without an id there is no page to open, so the call does nothing.
  if (!listingId) return;
  RootNavigation.navigate('PoolDetailsLong', {
    poolId: `${listingId}`,
    fromScreen,
    isSearched: false,
    skipPricingDetails: true,
  });
}
