import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from './OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Price: OnboardingStepParams | undefined;
  }
}

export function OnboardingPrice() {
  return <NotBuiltYet title="Prices" />;
}
