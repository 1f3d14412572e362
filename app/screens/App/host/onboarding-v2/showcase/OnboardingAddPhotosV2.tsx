import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_AddPhotos: (OnboardingStepParams & { openPhotoGuideInfoOnFocus?: boolean }) | undefined;
  }
}

export function OnboardingAddPhotosV2() {
  return <NotBuiltYet title="Add photos" />;
}
