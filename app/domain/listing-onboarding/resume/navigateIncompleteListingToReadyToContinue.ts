import { HostAdditionalPoolDetailsEnteredEnteredFrom } from '@/core/analytics/plan/enums';
import type { ListingType } from '@/core/enums/listing';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import { appStore } from '@/core/stores/appStore';

/** Outside of components, where `useOnboardingV2` can't be. */
export const shouldNavigateIncompleteListingToReadyToContinue = () => appStore.getState().onboardingV2;

/** Greets a host who comes back to a listing. False in the first generation, which goes on without a greeting. */
export function navigateIncompleteListingToReadyToContinue(listing: {
  listingId: string | number;
  listingType: ListingType | null | undefined;
}): boolean {
  return (
    shouldNavigateIncompleteListingToReadyToContinue() &&
    navigateToOnboardingScreen({
      ...listing,
      screenName: 'Onboarding_V2_ReadyToContinue',
      enteredFrom: HostAdditionalPoolDetailsEnteredEnteredFrom.HostExistingListingManagement,
    })
  );
}
