import pool from 'korvane/assets/onboarding/onboarding-home-new.webp';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { PartIntro } from '@/screens/App/host/onboarding-v2/milestones/PartIntro';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_SpaceShowcaseIntro: OnboardingStepParams | undefined;
  }
}

const EXAMPLE = { imageUrl: pool, title: 'Your outdoor pool' };

export function OnboardingSpaceShowcaseIntro() {
  const { navigate } = useAppNavigation();

  return (
    <PartIntro
      caption="Step 2 of 3"
      title="Next, let’s show off your space."
      description="Add photos, a great title and fun description-Our AI will help you out."
      example={EXAMPLE}
      onContinue={() => navigate('Onboarding_V2_AddPhotos')}
    />
  );
}
