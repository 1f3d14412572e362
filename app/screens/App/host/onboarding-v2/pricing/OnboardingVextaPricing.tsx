import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_VextaPricing:
      | (OnboardingStepParams & { continueToManagePoolPricing?: boolean })
      | undefined;
  }
}

export function OnboardingVextaPricing() {
  return <NotBuiltYet title="Price ideas" />;
}
