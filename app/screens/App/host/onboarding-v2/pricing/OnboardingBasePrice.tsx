import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_BasePrice: OnboardingStepParams | undefined;
  }
}

export function OnboardingBasePrice() {
  return <NotBuiltYet title="Base price" />;
}
