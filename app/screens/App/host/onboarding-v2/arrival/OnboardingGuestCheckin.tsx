import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestCheckin: OnboardingStepParams | undefined;
  }
}

export function OnboardingGuestCheckin() {
  return <NotBuiltYet title="Guest check-in" />;
}
