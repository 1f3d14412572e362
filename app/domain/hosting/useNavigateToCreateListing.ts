import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';

/** Gives the action that starts a new listing, in the generation of the onboarding that is in force. */
export function useNavigateToCreateListing() {
  const navigation = useAppNavigation();
  const isSecondGeneration = useOnboardingV2();

  return () => {
    const onboarding = onboardingStore.getState();
    onboarding.reset();
    // Else the new listing takes over what another one calls itself.
    hostSettingsStore.getState().reset();
    if (isSecondGeneration) {
      onboarding.setSuppressIncompleteListingPromptOnce();
      navigation.navigate('Onboarding_V2_ListingSubType');
    } else {
      navigation.navigate('OnboardingIntro', { omitPending: true });
    }
  };
}
