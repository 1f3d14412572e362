/*
 * Gives the intro its way forward and its way out. Pressing the button reports the event and then
 * opens the first step, which depends on the generation of the onboarding. Leaving goes through
 * leaveIntro, which introFrame also hands to the header's arrow.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Button } from '@/components/button/Button';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import { navigateFromOnboarding } from '@/core/onboarding/navigateFromOnboarding';
import { openStep } from '@/core/onboarding/openStep';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { useStepBack } from '@/domain/listing-onboarding/steps/useStepBack';

/** The "Get started" button under the intro screens of the first onboarding. */
export function IntroFooter() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'OnboardingIntro'>>();
  const isSecondGeneration = useOnboardingV2();
  // The same function as the arrow's, so that both ways back end in the same place.
  useStepBack(leaveIntro);

  function begin() {
    SegmentService.client?.hostPressedGetStartedOnboardingListing({
      listingId: '',
      enteredFrom: 'HostOnboardingFlow',
    });
    // The type step gets omitPending as well; otherwise a host spared the question on the intro
    // would meet it one screen later.
    if (isSecondGeneration) openStep('Onboarding_V2_ListingType', { omitPending: params?.omitPending });
    else openStep('Onboarding_Location');
  }

  return (
    <LinedFooter>
      <Button preset="fullWidthPrimary" text="Get started" onPress={begin} />
    </LinedFooter>
  );
}

export function leaveIntro() {
  // An intro that was opened with nothing beneath it has no screen to return to.
  if (whereabouts.mayGoBack()) RootNavigation.goBack();
  else navigateFromOnboarding();
}
