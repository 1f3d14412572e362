import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_SpaceShowcaseIntro: OnboardingStepParams | undefined;
  }
}

export function OnboardingSpaceShowcaseIntro() {
  return <NotBuiltYet title="Show off your space" />;
}
