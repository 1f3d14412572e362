import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_YouAreLive: OnboardingStepParams | undefined;
  }
}

export function OnboardingLive() {
  return <NotBuiltYet title="Going live" />;
}
