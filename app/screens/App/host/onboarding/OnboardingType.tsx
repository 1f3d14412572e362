/*
 * Registers two routes for the listing type step, one of them for V2, and shows a placeholder for
 * both.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from './OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_ListingType: OnboardingStepParams | undefined;
    Onboarding_V2_ListingType: OnboardingStepParams | undefined;
  }
}

export function OnboardingType() {
  return <NotBuiltYet title="Kind of space" />;
}
