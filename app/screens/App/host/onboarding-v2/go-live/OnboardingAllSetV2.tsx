import { GrandOpeningDiscount } from 'korvane';
import { useState } from 'react';
import { findCover } from '@/components/image/findCover';
import { useIsSmallScreen } from '@/components/utils/device/useIsSmallScreen';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnboardingListingId } from '@/core/onboarding/onboardingStore';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { Footer } from '@/domain/listing-onboarding/Footer';
import { ListingLiveCard } from '@/domain/listing-onboarding/listing-card/ListingLiveCard';
import {
  writePlaceAndGuests,
  writeStartingPrice,
} from '@/domain/listing-onboarding/listing-card/listingCardTexts';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { MilestoneFrame } from '@/screens/App/host/onboarding-v2/milestones/MilestoneFrame';
import { previewListing } from '@/screens/App/host/onboarding-v2/milestones/previewListing';
import { getAllSetDetails } from './getAllSetDetails';
import { usePublish } from './usePublish';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ReadyToGoLive: OnboardingStepParams | undefined;
  }
}

/** The listing is whole. Its host looks at it once more and publishes it. */
export function OnboardingAllSetV2() {
  const listingId = useOnboardingListingId();
  const isSmall = useIsSmallScreen();
  const { data, loading, error, reload } = useQuery(getAllSetDetails, {
    variables: { id: Number(listingId), listingId: `${listingId}` },
    skip: !listingId,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const listing = data?.poolPublic;
  // Whoever comes back from a step may have changed what the card tells.
  useRealtimeResync(reload);

  const [hasOpeningOffer, setHasOpeningOffer] = useState(true);
  const { publish, saving } = usePublish(listing, hasOpeningOffer);

  function switchOffer(allowsAccess: boolean) {
    setHasOpeningOffer(allowsAccess);
    SegmentService.client?.hostSelectedThirdPartyPublicAccess({ allowsAccess });
  }

  return (
    <MilestoneFrame
      caption="Publish listing"
      title="Your listing is ready to go live!"
      description="Once you publish, guests can discover your space, message you and request to book your listing."
      footer={
        <>
          <GrandOpeningDiscount
            value={hasOpeningOffer}
            onValueChange={switchOffer}
            descriptionSize={isSmall ? 'xxs' : undefined}
            description="Offer a 20% discount for the first 3 bookings to get your first review quicker"
          />
          <Footer nextLabel="Publish" goBackLabel="Back" saving={saving} handleContinue={publish} />
        </>
      }
    >
      <ListingLiveCard
        loading={loading && !data}
        onRetry={error && !data ? reload : undefined}
        imageHeight={160}
        imageUrl={findCover(listing?.images)?.url}
        title={listing?.title ?? ''}
        subtitle={writePlaceAndGuests(listing)}
        priceLabel={writeStartingPrice(listing?.currentPoolPrice.price_tiers)}
        onPreviewPress={() => previewListing()}
      />
    </MilestoneFrame>
  );
}
