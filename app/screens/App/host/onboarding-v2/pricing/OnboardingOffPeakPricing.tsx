import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_OffPeakPricing: OnboardingStepParams | undefined;
  }
}

export function OnboardingOffPeakPricing() {
  return <NotBuiltYet title="Off-peak discounts" />;
}
