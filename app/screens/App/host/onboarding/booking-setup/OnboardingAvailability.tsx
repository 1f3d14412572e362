/*
 * Turns a settings screen into an onboarding step. Once the screen has saved, the step is
 * completed for the same listing, whereas "Save & exit" leaves without completing it. The exported
 * screen is the step wrapped by `forListing`.
 */
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useScreenCompletion } from '@/domain/listing-onboarding/steps/useScreenCompletion';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { HowLagunexWorksScreen } from '@/screens/App/host/settings/how-lagunex-works/HowLagunexWorksScreen';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Availability: OnboardingStepParams | undefined;
  }
}

function AvailabilityStep({ listingId = '' }: ListingStepProps) {
  // `loading` goes down to the screen, so its buttons can also show the completion that follows
  // its own save.
  const { completeScreen, loading, navigateOut } = useScreenCompletion();

  return (
    <HowLagunexWorksScreen
      listingId={listingId}
      afterSave={() =>
        completeScreen({ input: { listingId, onboardingScreenName: OnboardingScreenName.Availability } })
      }
      afterSaveAndExit={navigateOut}
      screenExtraProps={{ loading, right: 'Save & exit', rightPreset: 'primary' }}
    />
  );
}

export const OnboardingAvailability = forListing(AvailabilityStep);
