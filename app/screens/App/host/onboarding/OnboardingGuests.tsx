/*
 * Declares the guest count step's route, whose step params may be left out, and renders a
 * placeholder page.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from './OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_GuestCount: OnboardingStepParams | undefined;
  }
}

export function OnboardingGuests() {
  return <NotBuiltYet title="Guest limits" />;
}
