import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ListingSubType: OnboardingStepParams | undefined;
  }
}

export function OnboardingPoolStructureType() {
  return <NotBuiltYet title="What you are listing" />;
}
