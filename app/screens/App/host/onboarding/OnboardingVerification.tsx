import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from './OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Verification: OnboardingStepParams | undefined;
  }
}

export function OnboardingVerification() {
  return <NotBuiltYet title="Payout account" />;
}
