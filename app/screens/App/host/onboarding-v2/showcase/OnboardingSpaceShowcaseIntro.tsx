/*
 * Introduces the second of three parts of onboarding with an example that suits the chosen type of
 * listing, and leads on to the photo step.
 */
import pool from 'korvane/assets/onboarding/onboarding-home-new.webp';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { openStep } from '@/core/onboarding/openStep';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { PartIntro } from '@/screens/App/host/onboarding-v2/milestones/PartIntro';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_SpaceShowcaseIntro: OnboardingStepParams | undefined;
  }
}

/**
 * Only a pool comes with a picture. Other types get a title alone, made from their arena: "court"
 * would give "Your court".
 */
const POOL = { imageUrl: pool, title: 'Your outdoor pool' };

/**
 * The type is read through a hook, so the example follows the store if the choice changes.
 */
export function OnboardingSpaceShowcaseIntro() {
  const listingType = useOnboardingListingType();

  return (
    <PartIntro
      caption="Step 2 of 3"
      title="Next, let’s show off your space."
      description="Add photos, a great title and fun description-Our AI will help you out."
      example={isPool(listingType) ? POOL : { title: `Your ${arenaForListingType(listingType)}` }}
      onContinue={() => openStep('Onboarding_V2_AddPhotos')}
    />
  );
}
