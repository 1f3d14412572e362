import { OnboardingScreenName } from '@/core/enums/onboarding';
import type { ScreenProps } from '@/core/navigation/routes';
import { useOnboardingListingId } from '@/core/onboarding/onboardingStore';
import { useScreenCompletion } from '@/domain/listing-onboarding/steps/useScreenCompletion';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { AssistantProgress } from '@/screens/App/host/onboarding-v2/AssistantProgress';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_VextaPricing:
      | (OnboardingStepParams & {
          /** Set for an existing listing: opens the price editor next, and completes no step. */
          continueToManagePoolPricing?: boolean;
        })
      | undefined;
  }
}

const STAGES = [
  'Analyzing your guest size and types.',
  'Checking your base price and hourly rate.',
  'Generating full price list.',
];

export function OnboardingVextaPricing({ route, navigation }: ScreenProps<'Onboarding_V2_VextaPricing'>) {
  const listingId = useOnboardingListingId();
  const { completeScreen, loading } = useScreenCompletion();
  const isForEditor = route.params?.continueToManagePoolPricing === true;

  function finish() {
    if (!listingId) return;
    if (isForEditor) navigation.replace('ManagePoolPricingV2', { listingId: String(listingId) });
    else completeScreen({ input: { listingId, onboardingScreenName: OnboardingScreenName.V2_VextaPricing } });
  }

  return (
    <AssistantProgress
      title="Vexta is pricing your listing..."
      stages={STAGES}
      progress={isForEditor ? undefined : { currentStep: 3, totalSteps: 10 }}
      onFinish={finish}
      isFinishing={loading}
    />
  );
}
