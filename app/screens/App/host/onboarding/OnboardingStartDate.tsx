import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from './OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_StartDate: OnboardingStepParams | undefined;
  }
}

export function OnboardingStartDate() {
  return <NotBuiltYet title="Start date" />;
}
