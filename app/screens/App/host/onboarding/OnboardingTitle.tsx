/*
 * Registers the title step's route with its optional params and shows a placeholder as its screen.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from './OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Title: OnboardingStepParams | undefined;
  }
}

export function OnboardingTitle() {
  return <NotBuiltYet title="Listing title" />;
}
