/*
 * Declares the params of the details route and of five `Onboarding_V2` routes, which all take the
 * same optional step params. The component reads none of them and renders a placeholder page.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from './OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Details: OnboardingStepParams | undefined;
    Onboarding_V2_Basics: OnboardingStepParams | undefined;
    Onboarding_V2_SpecialFeatures: OnboardingStepParams | undefined;
    Onboarding_V2_RestroomAccess: OnboardingStepParams | undefined;
    Onboarding_V2_PrivacyLevel: OnboardingStepParams | undefined;
    Onboarding_V2_AllowedActivities: OnboardingStepParams | undefined;
  }
}

export function OnboardingDetails() {
  return <NotBuiltYet title="About your space" />;
}
