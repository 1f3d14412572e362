/*
 * Shows the assistant working through a list of stages and, when AssistantProgress calls onFinish,
 * completes this step for the listing in the store. The stages are fixed texts, not tied to an
 * answer from the server.
 */
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useOnboardingListingId } from '@/core/onboarding/onboardingStore';
import { useScreenCompletion } from '@/domain/listing-onboarding/steps/useScreenCompletion';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { AssistantProgress } from '@/screens/App/host/onboarding-v2/AssistantProgress';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_VextaPricing: OnboardingStepParams | undefined;
  }
}

const STAGES = [
  'Analyzing your guest size and types.',
  'Checking your base price and hourly rate.',
  'Generating full price list.',
];

export function OnboardingVextaPricing() {
  const listingId = useOnboardingListingId();
  const { completeScreen, loading } = useScreenCompletion();

  // Without a listing id nothing is sent. While the completion is on its way, its loading state
  // goes back to AssistantProgress as isFinishing.
  function finish() {
    if (listingId)
      completeScreen({ input: { listingId, onboardingScreenName: OnboardingScreenName.V2_VextaPricing } });
  }

  return (
    <AssistantProgress
      title="Vexta is pricing your listing..."
      stages={STAGES}
      progress={{ currentStep: 3, totalSteps: 10 }}
      onFinish={finish}
      isFinishing={loading}
    />
  );
}
