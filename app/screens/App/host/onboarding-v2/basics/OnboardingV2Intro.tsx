import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_BasicsIntro: OnboardingStepParams | undefined;
  }
}

export function OnboardingV2Intro() {
  return <NotBuiltYet title="The basics" />;
}
