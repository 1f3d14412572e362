import pool from 'korvane/assets/onboarding/onboarding-home-new.webp';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { Footer } from '@/domain/listing-onboarding/Footer';
import { getOnboardingProgress } from '@/domain/listing-onboarding/getOnboardingProgress';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { ListingLiveCard } from '@/screens/App/host/onboarding-v2/milestones/ListingLiveCard';
import { writePlace } from '@/screens/App/host/onboarding-v2/milestones/listingCardTexts';
import { MilestoneFrame } from '@/screens/App/host/onboarding-v2/milestones/MilestoneFrame';
import { previewListing } from '@/screens/App/host/onboarding-v2/milestones/previewListing';
import { useListingMilestone } from '@/screens/App/host/onboarding-v2/milestones/useListingMilestone';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_SpaceShowcaseIntro: OnboardingStepParams | undefined;
  }
}

/** Opens the second part. The listing has no photo of its own yet. */
export function OnboardingSpaceShowcaseIntro() {
  const { navigate } = useAppNavigation();
  const { listing, steps, loading, onRetry } = useListingMilestone();

  return (
    <MilestoneFrame
      caption="Step 2 of 3"
      title="Next, let’s show off your space."
      description="Add photos, a great title and fun description-Our AI will help you out."
      footer={
        <Footer
          nextLabel="Continue"
          goBackLabel="Back"
          handleContinue={() => navigate('Onboarding_V2_AddPhotos')}
        />
      }
    >
      <ListingLiveCard
        loading={loading}
        onRetry={onRetry}
        imageUrl={pool}
        title="Your outdoor pool"
        subtitle={writePlace(listing)}
        progressPercent={getOnboardingProgress(steps)}
        onPreviewPress={() => previewListing()}
      />
    </MilestoneFrame>
  );
}
