import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestCapacity: OnboardingStepParams | undefined;
  }
}

export function OnboardingGuestCapacity() {
  return <NotBuiltYet title="Guest capacity" />;
}
