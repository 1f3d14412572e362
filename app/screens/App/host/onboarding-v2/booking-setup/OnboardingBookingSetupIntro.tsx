import { findCover } from '@/components/image/findCover';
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
    Onboarding_V2_BookingSetupIntro: OnboardingStepParams | undefined;
  }
}

/** Opens the third part, with what the first two have made of the listing. */
export function OnboardingBookingSetupIntro() {
  const { navigate } = useAppNavigation();
  const { listing, steps, loading, onRetry } = useListingMilestone();

  return (
    <MilestoneFrame
      caption="Step 3 of 3"
      title="Finally, let’s set you up for bookings!"
      description="Set your pricing, availability & house rules. we’ll take care of the rest."
      footer={
        <Footer
          nextLabel="Continue"
          goBackLabel="Back"
          handleContinue={() => navigate('Onboarding_V2_GuestCapacity')}
        />
      }
    >
      <ListingLiveCard
        loading={loading}
        onRetry={onRetry}
        imageUrl={findCover(listing?.images)?.url}
        title={listing?.title ?? ''}
        subtitle={writePlace(listing)}
        progressPercent={getOnboardingProgress(steps)}
        onPreviewPress={() => previewListing()}
      />
    </MilestoneFrame>
  );
}
