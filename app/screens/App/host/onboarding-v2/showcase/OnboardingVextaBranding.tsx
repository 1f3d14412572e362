/*
 * Shows the host a list of stages as the second of four steps and, when AssistantProgress reports
 * the end, marks this screen as completed for the listing in the onboarding store.
 */
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useOnboardingListingId } from '@/core/onboarding/onboardingStore';
import { useScreenCompletion } from '@/domain/listing-onboarding/steps/useScreenCompletion';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { AssistantProgress } from '@/screens/App/host/onboarding-v2/AssistantProgress';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_VextaBranding: OnboardingStepParams | undefined;
  }
}

/**
 * Texts for display. They aren't tied to the progress of any work here.
 */
const STAGES = [
  'Analyzing your photos and video.',
  'Checking your amenities.',
  'Generating title and description.',
];

export function OnboardingVextaBranding() {
  const listingId = useOnboardingListingId();
  const { completeScreen, loading } = useScreenCompletion();

  // Does nothing without a listing id, as the completion has to name the listing. While the
  // request runs, loading is handed down as isFinishing.
  function finish() {
    if (listingId)
      completeScreen({ input: { listingId, onboardingScreenName: OnboardingScreenName.V2_VextaBranding } });
  }

  return (
    <AssistantProgress
      title="Vexta is branding your listing..."
      stages={STAGES}
      progress={{ currentStep: 2, totalSteps: 4 }}
      onFinish={finish}
      isFinishing={loading}
    />
  );
}
