import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_VextaBranding: OnboardingStepParams | undefined;
  }
}

export function OnboardingVextaBranding() {
  return <NotBuiltYet title="Title ideas" />;
}
