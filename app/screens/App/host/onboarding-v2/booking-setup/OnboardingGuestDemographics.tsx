import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestDemographics: OnboardingStepParams | undefined;
  }
}

export function OnboardingGuestDemographics() {
  return <NotBuiltYet title="Guest rules" />;
}
