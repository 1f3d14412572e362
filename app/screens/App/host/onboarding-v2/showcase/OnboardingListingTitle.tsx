import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ListingTitle: OnboardingStepParams | undefined;
  }
}

export function OnboardingListingTitle() {
  return <NotBuiltYet title="Listing title" />;
}
