import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_WelcomeKit: OnboardingStepParams | undefined;
  }
}

export function OnboardingWelcomeKit() {
  return <NotBuiltYet title="Welcome kit" />;
}
