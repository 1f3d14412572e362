import { Button } from '@/components/button/Button';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { useStepBack } from '@/domain/listing-onboarding/steps/useStepBack';
import { leaveIntro } from './leaveIntro';

/** The way into the steps, under every intro of the first generation. */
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
