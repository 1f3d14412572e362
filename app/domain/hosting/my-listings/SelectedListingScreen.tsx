/*
 * Settles which listing a host's screen is about and hands it to `children`, along with all the
 * manageable ones. While there is none, a skeleton, a failure with a retry or the screen for hosts
 * without listings takes its place.
 */
import type { ReactNode } from 'react';
import { LoadFailure } from '@/components';
import { HostTabLayout } from './HostTabLayout';
import { ListingSkeleton } from './ListingSkeleton';
import type { HostListing } from './myPrivateListing';
import { NoListingsScreen } from './NoListingsScreen';
import { useManageListingAutoSelection } from './useManageListingAutoSelection';

type Props = {
  title: string;
  listingIdFromRoute?: string;
  children(listing: HostListing, listings: HostListing[]): ReactNode;
};

/** A host's view of one listing, and what stands there until there is one. */
export function SelectedListingScreen({ title, listingIdFromRoute, children }: Props) {
  const selection = useManageListingAutoSelection({ listingIdFromRoute });
  const { allManageable, inactive, selectedListingId, error } = selection;

  const listing = allManageable.find(({ id }) => id === selectedListingId);
  // Comes before the checks for loading and errors, so a renewal that is slow or fails does not
  // take a listing off the screen that is already known.
  if (listing) return children(listing, allManageable);

  const isWaiting = !selection.initialized || selection.loading || selection.isResolvingSelection;
  const unfinished = allManageable.length > 0 ? allManageable : inactive.slice(0, 1);
  if (!isWaiting && (unfinished.length > 0 || !error)) return <NoListingsScreen listings={unfinished} />;

  // Reached either while waiting or after a failure that left no listing at all, which is why
  // `error` can be told from `isWaiting` alone.
  return (
    <HostTabLayout
      title={title}
      error={!isWaiting}
      errorComponent={<LoadFailure message="Your listings did not load." onRetry={selection.refetch} />}
      addHorizontalSpacing
    >
      <ListingSkeleton />
    </HostTabLayout>
  );
}
