import { Logger } from '@/core/logging/Logger';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { incompleteListingPromptStore } from '@/core/onboarding/incompleteListingPromptStore';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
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

/** Gives the action that starts a new listing. */
export function useNavigateToCreateListing(
  entry: CreateListingNavigationEntry = CreateListingNavigationEntry.Default,
) {
  const navigation = useAppNavigation();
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
    onboardingStore.getState().reset();
    const prompt = incompleteListingPromptStore.getState();
    prompt.reset();
    // Otherwise the new listing would take over the custom type name of another one.
    hostSettingsStore.getState().reset();
    if (beginsWithIntro) {
      navigation.navigate('OnboardingIntro', { omitPending: true });
    } else {
      prompt.setSuppressIncompleteListingPromptOnce();
      // Opens on the kinds of pools, since most spaces are one. Going back leads to all other types.
      navigation.navigate('Onboarding_V2_ListingType', { omitPending: true });
      navigation.navigate('Onboarding_V2_ListingSubType');
    }
  };
}
