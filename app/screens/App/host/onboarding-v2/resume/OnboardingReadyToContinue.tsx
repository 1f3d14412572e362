/*
 * Shows a titled placeholder for its step and adds the route, with optional parameters, to the
 * app's route types.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ReadyToContinue: OnboardingStepParams | undefined;
  }
}

export function OnboardingReadyToContinue() {
  return <NotBuiltYet title="Continue your listing" />;
}
