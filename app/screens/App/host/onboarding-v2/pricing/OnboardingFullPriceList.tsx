import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_FullPriceList: OnboardingStepParams | undefined;
  }
}

export function OnboardingFullPriceList() {
  return <NotBuiltYet title="Full price list" />;
}
