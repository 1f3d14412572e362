import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from './OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Location: OnboardingStepParams | undefined;
  }
}

export function OnboardingLocation() {
  return <NotBuiltYet title="Address" />;
}
