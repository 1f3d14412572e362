import { Button } from '@/components/button/Button';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { navigateFromOnboarding } from '@/core/onboarding/navigateFromOnboarding';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { useStepBack } from '@/domain/listing-onboarding/steps/useStepBack';

/** The "Get started" button under the intro screens of the first onboarding. */
export function IntroFooter() {
  const { navigate } = useAppNavigation();
  const isSecondGeneration = useOnboardingV2();
  useStepBack(leaveIntro);

  function begin() {
    SegmentService.client?.hostPressedGetStartedOnboardingListing({
      listingId: '',
      enteredFrom: 'HostOnboardingFlow',
    });
    navigate(isSecondGeneration ? 'Onboarding_V2_ListingType' : 'Onboarding_Location');
  }

  return (
    <LinedFooter>
      <Button preset="fullWidthPrimary" text="Get started" onPress={begin} />
    </LinedFooter>
  );
}

export function leaveIntro() {
  if (whereabouts.mayGoBack()) RootNavigation.goBack();
  else navigateFromOnboarding();
}
