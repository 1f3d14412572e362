/*
 * Shows a complete listing as a card with a switch for the grand opening discount, and publishes
 * it. AllSet reads the listing through its query, keeps the switch in useOpeningOffer, and hands
 * both to usePublish. One press then runs two requests in a fixed order: first the discount is
 * saved, then the screen is completed, which puts the listing online. Whatever has to be settled
 * before guests can see the listing belongs ahead of that second request. The saved choice is
 * forgotten only through the callback of the completion.
 */
import { GrandOpeningDiscount } from 'korvane';
import { useRef } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import { findCover } from '@/components/image/findCover';
import { useIsSmallScreen } from '@/components/utils/device/useIsSmallScreen';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GetAllSetDetailsQuery, GetAllSetDetailsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { hideToast } from '@/core/toast/showToast';
import { trackSubmission } from '@/domain/hosting/tracking/trackSubmission';
import { Footer } from '@/domain/listing-onboarding/frame/Footer';
import { ListingLiveCard } from '@/domain/listing-onboarding/listing-card/ListingLiveCard';
import {
  writePlaceAndGuests,
  writeStartingPrice,
} from '@/domain/listing-onboarding/listing-card/listingCardTexts';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { tellObstacle } from '@/domain/listing-onboarding/steps/tellObstacle';
import { useScreenCompletion } from '@/domain/listing-onboarding/steps/useScreenCompletion';
import { forgetOpeningOffer, useOpeningOffer } from '@/domain/listing-promotions/useOpeningOffer';
import { useSaveOpeningOffer } from '@/domain/listing-promotions/useSaveOpeningOffer';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { liveListingFragment } from '@/screens/App/host/onboarding-v2/milestones/getLiveListingDetails';
import { MilestoneFrame } from '@/screens/App/host/onboarding-v2/milestones/MilestoneFrame';
import { previewListing } from '@/screens/App/host/onboarding-v2/milestones/previewListing';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ReadyToGoLive: OnboardingStepParams | undefined;
  }
}

/** The last look at a complete listing before the host publishes it. */
function AllSet({ listingId }: ListingStepProps) {
  const isSmall = useIsSmallScreen();
  // The same id goes out twice, as a number for poolPublic and as a string for listingDetails.
  // With cache-and-network, a cached listing shows at once while a fresh one is fetched. As
  // notifyOnNetworkStatusChange also raises `loading` during a reload, it can't be read alone as
  // "nothing to show yet".
  const { data, loading, error, reload } = useQuery(getAllSetDetails, {
    variables: { id: Number(listingId), listingId: `${listingId}` },
    skip: !listingId,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const listing = data?.poolPublic;
  // The host may have changed the listing in a step that they have gone back to.
  useRealtimeResync(reload);

  // The choice is kept per listing and outlives this screen: a host who switches the discount off,
  // steps back and returns finds it still off.
  const [hasOpeningOffer, setHasOpeningOffer] = useOpeningOffer(listingId);
  const { publish, saving } = usePublish(listing, hasOpeningOffer);

  function switchOffer(allowsAccess: boolean) {
    setHasOpeningOffer(allowsAccess);
    SegmentService.client?.hostSelectedThirdPartyPublicAccess({ allowsAccess });
  }

  // The card's loading state and its retry both depend on missing data. A reload in the
  // background, or one that fails, therefore leaves the listing that is already drawn in place.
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
        priceLabel={writeStartingPrice(listing)}
        onPreviewPress={() => previewListing()}
      />
    </MilestoneFrame>
  );
}

export const OnboardingAllSetV2 = forListing(AllSet);

/**
 * AllSet stands above this constant but reads it only while rendering, when the whole module has
 * been evaluated. Reading it at the top level above this line would throw.
 */
const getAllSetDetails: TypedDocumentNode<GetAllSetDetailsQuery, GetAllSetDetailsQueryVariables> = gql`
  query getAllSetDetails($id: Int!, $listingId: ID!) {
    poolPublic(id: $id) {
      id
      zip_code
      ...LiveListing
    }
    listingDetails(listingId: $listingId) {
      ... on GetListingDetailsResponse {
        listing {
          ... on PoolListing {
            id
            poolType
          }
        }
      }
    }
  }
  ${liveListingFragment}
`;

type Listing = GetAllSetDetailsQuery['poolPublic'];

/** Publishes the listing, with or without a discount for its first bookings. */
function usePublish(listing: Listing | undefined, hasOpeningOffer: boolean) {
  const { completeScreen, loading } = useScreenCompletion({ onRefusal: tellObstacle });
  const saveOffer = useSaveOpeningOffer();
  // A ref, so that setting it draws nothing anew and the value lasts between presses. After a
  // refused attempt it stays true, and the second press doesn't count as another submission.
  const hasTracked = useRef(false);

  // The id is read from the store at the time of the press, not taken from the render. Without
  // one, nothing is tracked or sent.
  const [publish, isSavingOffer] = useSubmit(async (isInFront) => {
    const { listingId } = onboardingStore.getState();
    if (!listingId) return;
    hideToast();
    if (!hasTracked.current) trackSubmission(listing);
    hasTracked.current = true;

    // Sent even if the discount is off, as an earlier attempt may have switched it on.
    const tellFailure = await saveOffer(listingId, hasOpeningOffer);
    // This comes before tellFailure, so a host who has left the screen meanwhile gets no message
    // about the discount, and the listing isn't published behind their back.
    if (!isInFront()) return;
    // Live, it could no longer be switched off.
    if (tellFailure() && !hasOpeningOffer) return;
    // If the discount was wanted but couldn't be saved, the host has been told so and publishing
    // goes on without it. Only a failed switching off ends the attempt above. The choice is
    // dropped once the step is completed, so a refused attempt keeps it for the next press.
    completeScreen({ input: { listingId, onboardingScreenName: 'V2_ReadyToGoLive' } }, () =>
      forgetOpeningOffer(listingId),
    );
  });

  // completeScreen isn't awaited, so isSavingOffer can end while the completion is still under
  // way. `loading` covers that second part, and the footer stays busy throughout.
  return { publish, saving: isSavingOffer || loading };
}
