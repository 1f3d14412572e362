import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestParking: OnboardingStepParams | undefined;
  }
}

export function OnboardingGuestParking() {
  return <NotBuiltYet title="Guest parking" />;
}
