import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { LoadFailure } from '@/components';
import { Loader } from '@/components/loader/modal/Loader';
import { openHostHome } from '@/core/links/hostTargets';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import { ListingSkeleton } from '@/domain/hosting/my-listings/ListingSkeleton';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { NoListingsScreen } from '@/domain/hosting/my-listings/NoListingsScreen';
import { isListingIncompleteForHostFlows } from '@/domain/hosting/selected-listing/manageTabSelection';
import { useManageListingAutoSelection } from '@/domain/hosting/selected-listing/useManageListingAutoSelection';
import { useResumeListing } from '@/domain/hosting/unfinished/useResumeListing';
import { isListingPending } from '@/domain/listings/ListingStatus';
import { HostListingSelectionStates } from './HostListingSelectionStates';

type Props = {
  title: string;
  listingIdFromRoute?: string;
  /** Takes the id out of the route. Left there, the same link would do nothing the next time. */
  clearListingIdFromRoute(): void;
  /** Placeholder for the whole screen, its title included. */
  skeleton?: ReactNode;
  /** Drawn if there is no listing to manage. `listing` is one that the host can't manage, if they have any. */
  renderNoListings?(listing?: HostListing): ReactNode;
  /**
   * `select` changes the listing for all of the host's screens, and tells the host if that failed. For an unfinished
   * listing, it opens the onboarding instead.
   */
  children(listing: HostListing, listings: HostListing[], select: (id: string) => Promise<void>): ReactNode;
};

/** A host's view of one listing, and what stands there until there is one. */
export function SelectedListingScreen({
  title,
  listingIdFromRoute,
  clearListingIdFromRoute,
  skeleton,
  renderNoListings = (listing) => <NoListingsScreen listing={listing} />,
  children,
}: Props) {
  const selection = useManageListingAutoSelection({ listingIdFromRoute });
  const { allManageable, inactive, selectedListingId, error, initialized } = selection;

  // `useManageListingAutoSelection` reads the route only once, and skips live listings that have new steps to do.
  const [followed, setFollowed] = useState<string>();
  const asked = allManageable.find(({ id }) => id === listingIdFromRoute);
  const canFollow = !listingIdFromRoute || (!!asked && !isListingPending(asked));
  if (initialized && listingIdFromRoute !== followed && canFollow) {
    setFollowed(listingIdFromRoute);
    if (listingIdFromRoute) selection.setSelectedListingId(listingIdFromRoute);
  }
  const clearRoute = useEffectEvent(clearListingIdFromRoute);
  useEffect(() => {
    if (followed) clearRoute();
  }, [followed]);

  const { resume, isResuming } = useResumeListing();
  const select = async (id: string) => {
    // What the host picks is not replaced by a listing that could not be shown before.
    if (listingIdFromRoute) clearListingIdFromRoute();
    const unfinished = allManageable.find((each) => each.id === id && isListingIncompleteForHostFlows(each));
    await (unfinished ? resume(unfinished) : selection.confirmCompleteListingSelection(id));
  };

  const listing = allManageable.find(({ id }) => id === selectedListingId);
  const loader = <Loader loading={isResuming} transparent />;
  if (listing)
    return (
      <>
        {children(listing, allManageable, select)}
        {loader}
      </>
    );

  const isWaiting = !initialized || selection.loading || selection.isResolvingSelection;
  if (!isWaiting && selection.shouldShowListingSelectorOnly) {
    return (
      <HostTabLayout title={title}>
        <HostListingSelectionStates
          shouldShowListingSelectorOnly
          isResolvingSelection={false}
          allManageable={allManageable}
          onSelectListingId={select}
          onSelectorDismissed={openHostHome}
        />
        {loader}
      </HostTabLayout>
    );
  }
  if (!isWaiting && (inactive.length > 0 || !error)) return renderNoListings(inactive[0]);

  return (
    <HostTabLayout
      title={isWaiting && skeleton ? undefined : title}
      error={!isWaiting}
      errorComponent={<LoadFailure message="Your listings did not load." onRetry={selection.refetch} />}
      addHorizontalSpacing
    >
      {skeleton ?? <ListingSkeleton />}
    </HostTabLayout>
  );
}
