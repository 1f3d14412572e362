import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_CancellationPolicy: OnboardingStepParams | undefined;
  }
}

export function OnboardingCancellationPolicy() {
  return <NotBuiltYet title="Cancellation policy" />;
}
