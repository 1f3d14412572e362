/*
 * Declares the availability step's route, whose step params may be left out, and renders a
 * placeholder page.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from './OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Availability: OnboardingStepParams | undefined;
  }
}

export function OnboardingAvailability() {
  return <NotBuiltYet title="Availability" />;
}
