import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestArrival: (OnboardingStepParams & { location?: unknown }) | undefined;
  }
}

export function OnboardingV2Location() {
  return <NotBuiltYet title="Where guests arrive" />;
}
