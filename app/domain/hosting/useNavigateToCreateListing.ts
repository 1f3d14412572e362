import { Logger } from '@/core/logging/Logger';
import { incompleteListingPromptStore } from '@/core/onboarding/incompleteListingPromptStore';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { beginWithStep, isStepOpen, openStep } from '@/core/onboarding/openStep';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { appStore } from '@/core/stores/appStore';

/** Where a new listing begins. By default, that is up to the generation in force. */
export const CreateListingNavigationEntry = {
  Default: 'default',
  V2Subtype: 'v2Subtype',
  Intro: 'intro',
} as const;
export type CreateListingNavigationEntry =
  (typeof CreateListingNavigationEntry)[keyof typeof CreateListingNavigationEntry];

/** Gives the action that starts a new listing. One that is open stays beneath. */
export function useNavigateToCreateListing(
  entry: CreateListingNavigationEntry = CreateListingNavigationEntry.Default,
) {
  const isSecondGeneration = useOnboardingV2();
  const beginsWithIntro =
    entry === CreateListingNavigationEntry.Default
      ? !isSecondGeneration
      : entry === CreateListingNavigationEntry.Intro;

  return () => {
    if (!appStore.getState().navigationRef?.isReady()) {
      Logger.ddReport({
        name: 'useNavigateToCreateListing',
        message: 'Navigation ref was null; cannot navigate to create listing',
      });
      return;
    }
    const prompt = incompleteListingPromptStore.getState();
    prompt.reset();
    if (beginsWithIntro) {
      beginWithStep('OnboardingIntro', { omitPending: true });
      return;
    }
    prompt.setSuppressIncompleteListingPromptOnce();
    // Opens on the kinds of pools, since most spaces are one. Going back leads to all other types.
    const isBegun = isStepOpen('Onboarding_V2_ListingType') && !onboardingStore.getState().listingId;
    if (!isBegun) beginWithStep('Onboarding_V2_ListingType', { omitPending: true });
    openStep('Onboarding_V2_ListingSubType');
  };
}
