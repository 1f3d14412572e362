/*
 * Builds the three slides on passes and decides where the last one leads. useListingToSell settles
 * on a listing and looks up its bundles of hours while the host reads, and the last button stays
 * disabled until both answers are in. ScreenSwiper does the turning; the first two slides add only
 * an event to it, and the third calls complete.
 */
import { type Ref, useRef } from 'react';
import { HostPressedNextPassOnboardingHostPassOnboardingPageName as PageName } from '@/core/analytics/plan/enums';
import type { MyPassListingsQuery, MyPassListingsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { useUserStore } from '@/core/stores/userStore';
import { profileEntry } from '@/domain/hosting/profileEntry';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useListingType } from '@/domain/hosting/selected-listing/useListingType';
import { isListingFinished } from '@/domain/listings/ListingStatus';
import { getHourBundles } from '@/domain/passes/host/hourBundles';
import { hostPassesV2 } from '@/domain/passes/hostPassDocuments';
import { trackHostOnNext, trackHostOnStartSelling } from '@/domain/passes/tracking/passEvents';
import { MembershipScreenConfig } from './MembershipScreenConfig';
import { ScreenSwiper, type ScreenSwiperHandle, type SwiperSlide } from './ScreenSwiper';

export type MembershipSwiperProps = {
  /** By default the only listing that the host has finished. */
  listingId?: number;
  /** Greets those who have sold memberships before these became passes. */
  hostHavePasses?: boolean;
  /** Called in place of closing the sheet and opening the listing's passes. */
  incomingOnComplete?(): void;
  /**
   * Handed to ScreenSwiper, so that the owner of the sheet can step back a slide.
   */
  slidesRef: Ref<ScreenSwiperHandle>;
  /**
   * Called by the close button on a slide, and by openPasses before it navigates.
   */
  onClose(): void;
};

export function MembershipSwiper({
  listingId: given,
  hostHavePasses = false,
  incomingOnComplete,
  slidesRef,
  onClose,
}: MembershipSwiperProps) {
  const { listingId, hasPasses, isLoading } = useListingToSell(given);
  const selectedId = useHostAnalyticsStore((state) => state.selectedListingId);
  // The selected listing stands in for the type only, which affects wording. Navigation never
  // falls back to it.
  const shared = { listingType: useListingType(listingId ?? selectedId), onClose };
  // A ref and not state, because a second press may come before the next render and must already
  // see the change.
  const isDone = useRef(false);

  // Closes first, so the sheet does not stay over the screen that opens. Without a single clear
  // listing the host goes to the profile.
  function openPasses() {
    onClose();
    if (!listingId) openRouteEntry(RootNavigation, profileEntry());
    else if (hasPasses) RootNavigation.navigate('MembershipManagement', { listingID: listingId });
    else RootNavigation.navigate('MembershipSetup', { listingID: listingId });
  }

  /** Runs once, though the button can still be pressed while the sheet closes. */
  function complete() {
    if (isDone.current) return;
    isDone.current = true;
    trackHostOnStartSelling();
    // With incomingOnComplete nothing here closes the sheet, so that is left to the caller.
    (incomingOnComplete ?? openPasses)();
  }

  // The first two slides have no `action`, so the swiper turns the page after their event. The
  // last one waits for isLoading: pressed earlier, hasPasses would still be false and a host with
  // bundles would land in the setup.
  const slides: SwiperSlide[] = [
    {
      id: 1,
      component: (
        <MembershipScreenConfig
          screenType={hostHavePasses ? 'MembershipsAreHere_WithPasses' : 'MembershipsAreHere'}
          {...shared}
        />
      ),
      actionLabel: 'Continue',
      // Sent on each press that turns the slide, so going back and continuing sends it again.
      extraAction: () => trackHostOnNext(PageName.PassType),
    },
    {
      id: 2,
      component: <MembershipScreenConfig screenType="ChooseMembership" {...shared} />,
      actionLabel: 'Continue',
      extraAction: () => trackHostOnNext(PageName.Details),
    },
    {
      id: 3,
      component: <MembershipScreenConfig screenType="StartSelling" {...shared} />,
      actionLabel: 'Create a Pass',
      actionDisabled: isLoading,
      action: complete,
    },
  ];

  return <ScreenSwiper ref={slidesRef} screens={slides} />;
}

const myPassListings: TypedDocumentNode<MyPassListingsQuery, MyPassListingsQueryVariables> = gql`
  query myPassListings {
    myPoolsQuery { id status }
  }
`;

/** The given listing, else the only one that the host has finished; and whether it has bundles of hours to manage. */
function useListingToSell(given: number | undefined) {
  const isSignedIn = useUserStore((state) => !!state.user);
  // The host has not asked for these answers, so a failure is not shown.
  const { context } = ownErrors;

  // Asked only if no listing is given and somebody is signed in.
  const listings = useQuery(myPassListings, { skip: given !== undefined || !isSignedIn, context });
  const finished = listings.data?.myPoolsQuery.filter(isListingFinished) ?? [];
  // Only a single finished listing is taken: one finished beside a draft gives that one, while two
  // finished give none, as choosing between them would be a guess.
  const [only] = finished.length === 1 ? finished : [];
  const listingId = given ?? (only && Number(only.id));

  // Number(undefined) is NaN, but `skip` keeps that from being sent. The answer is taken from the
  // network, as cached passes could be out of date and lead to the wrong screen.
  const passes = useQuery(hostPassesV2, {
    variables: { input: { listingId: Number(listingId) } },
    skip: !listingId,
    fetchPolicy: 'network-only',
    context,
  });

  // Only bundles of hours count, so a listing with other passes alone still leads to the setup. So
  // does a failed lookup of passes, since it ends the loading without any data.
  return {
    listingId,
    hasPasses: getHourBundles(passes.data?.hostPasses).length > 0,
    isLoading: listings.loading || passes.loading,
  };
}
