import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ListingDescription: OnboardingStepParams | undefined;
  }
}

export function OnboardingListingDescription() {
  return <NotBuiltYet title="Listing description" />;
}
