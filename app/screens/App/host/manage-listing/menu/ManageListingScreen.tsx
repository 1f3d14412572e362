/*
 * Settles which listing the hub is for, follows a link at most once, and then leaves the rest to
 * ManagedListing. Without a listing in the route, or with a new link, it first loads the host's
 * listings; begin then picks the id, selects the listing in both stores and opens the link's part
 * on top. A route that names a listing and brings no link skips all of this and renders at once.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { hostPassesEntry } from '@/core/links/hostPassesEntry';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import type { RootRoutes, ScreenProps } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useMyPools } from '@/domain/hosting/my-listings/useMyPools';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { HubFrame, HubSkeleton } from './HubFrame';
import { ManagedListing } from './ManagedListing';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageListingScreen:
      | {
          /** By default, the host's first listing. */
          listingId?: string | number;
          /** What a link opens at once, on top of the hub. */
          goTo?: 'availability' | 'passes' | 'space-features';
          forwardScreen?: string;
          /** Another value for each link, which is followed once. */
          linkHandlingID?: unknown;
        }
      | undefined;
  }
}

/** The host's fixed menu for one listing: all of its editors. */
export function ManageListingScreen({
  navigation,
  route: { params = {} },
}: ScreenProps<'ManageListingScreen'>) {
  const { listingId: ofRoute, goTo, forwardScreen, linkHandlingID } = params;
  const [handledLink, setHandledLink] = useState<unknown>();
  const [chosenId, setChosenId] = useState<string>();
  // The ID is compared with the last one handled, which starts as undefined, so a link needs an ID
  // of its own to be followed.
  const isLinked = !!goTo && linkHandlingID !== handledLink;

  const pools = useMyPools({ fetchImmediately: ofRoute === undefined || isLinked });
  const { manageable } = pools;
  // With a listing in the route, just a new link makes the hub wait; otherwise it waits until an
  // id has been chosen.
  const isAwaited = isLinked || (ofRoute === undefined && !chosenId);
  const isLoaded = pools.called && !pools.loading && !pools.error;

  // An effect event reads the current params and listings, so the effect can depend on isDue
  // alone. Setting the chosen id and the handled link ends the wait, which turns isDue false and
  // makes room for the next link.
  const begin = useEffectEvent(() => {
    const [first] = manageable;
    // A host without listings has nothing to manage and is sent back.
    if (!first) return RootNavigation.goBack();
    // Ids of listings are strings, while a link may bring a number: 3 has to become '3' to be
    // found below.
    const id = ofRoute === undefined ? first.id : `${ofRoute}`;
    setChosenId(id);
    setHandledLink(linkHandlingID);
    const listing = manageable.find((each) => each.id === id);
    if (listing) {
      if (listingStore.getState().selectedListingId !== id) listingStore.getState().setSelectedListingId(id);
      listingStore.getState().setSelectedListing(listing);
      hostAnalyticsStore.getState().setSelectedListing(listing);
    }
    if (!isLinked) return;
    navigation.setParams({ goTo: undefined, forwardScreen: undefined });
    // A link may name a listing that is not the host's.
    if (listing) openPartOfHub(id, { goTo, forwardScreen });
  });
  // What has been opened on top meanwhile stays in front.
  const isFocused = useIsScreenFocused();
  // Loaded listings are not enough: the hub must also be in front, or it would open a link's
  // screen over the one the host is on.
  const isDue = isAwaited && isLoaded && isFocused;
  useEffect(() => {
    if (isDue) begin();
  }, [isDue]);

  if (isAwaited) {
    if (pools.loading || !pools.error) return <HubSkeleton />;
    return (
      <HubFrame>
        <FailedPageContext value>
          <LoadFailure message="Your listings did not load." onRetry={() => void pools.refetch()} />
        </FailedPageContext>
      </HubFrame>
    );
  }

  // The id doubles as the key, so another listing mounts ManagedListing afresh and no state of the
  // last one stays.
  const listingId = `${ofRoute ?? chosenId}`;
  return (
    <ManagedListing
      key={listingId}
      listingId={listingId}
      onOwnListings={() => {
        // Both have to go. If the route alone were cleared, the chosen id, say '30', would still
        // stand in for it; with neither, begin picks the first listing.
        setChosenId(undefined);
        navigation.setParams({ listingId: undefined });
      }}
    />
  );
}

type Link = Pick<NonNullable<RootRoutes['ManageListingScreen']>, 'goTo' | 'forwardScreen'>;

/** What a link to a part of a listing's hub opens on top of it. */
function openPartOfHub(listingId: string, { goTo, forwardScreen }: Link) {
  const { navigate } = RootNavigation;
  if (goTo === 'availability') {
    navigate('AvailabilitySettings', { isEditing: true, forwardScreen, listingId });
  } else if (goTo === 'passes') {
    openRouteEntry(RootNavigation, hostPassesEntry(listingId));
  } else if (goTo === 'space-features') {
    // The menu goes first, so that going back from the form leads to it and then to the hub.
    navigate('ManageSpaceScreen', { listingId });
    navigate('DynamicForm', { screen: 'space-features', listingId });
  }
}
