import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestAccess: OnboardingStepParams | undefined;
  }
}

export function OnboardingGuestAccess() {
  return <NotBuiltYet title="Guest access" />;
}
