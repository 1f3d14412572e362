import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ReadyToGoLive: OnboardingStepParams | undefined;
  }
}

export function OnboardingAllSetV2() {
  return <NotBuiltYet title="Ready to go live" />;
}
