import type { ReactNode } from 'react';
import { LoadFailure } from '@/components';
import { Loader } from '@/components/loader/modal/Loader';
import { SegmentService } from '@/core/analytics/SegmentService';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { NoListingsScreen } from '@/domain/hosting/my-listings/NoListingsScreen';
import { useNavigateToHostHome } from '@/domain/hosting/my-listings/useNavigateToHostHome';
import { useLinkedListingSelection } from '@/domain/hosting/selected-listing/useLinkedListingSelection';
import { HostListingSelectionStates } from './HostListingSelectionStates';
import { ListingSelectorV2 } from './ListingSelectorV2';
import { useHostListingSwitchFlow } from './useHostListingSwitchFlow';

type Shown = {
  listing: HostListing;
  /** The next one is on its way. */
  isListingSwitching: boolean;
  /** Absent where there is nothing to choose from. */
  listingSelector: ReactNode;
};

type Props = {
  title: string;
  /** What a link asks for. */
  listingIdFromRoute?: string;
  /** Any value that is another one for each link. */
  linkHandlingID: unknown;
  /** Placeholder for the whole screen, its title included. */
  skeleton: ReactNode;
  hasCompactSelector?: boolean;
  /** Brings what the screen shows of a listing into the cache. A rejection leads back to the former listing. */
  fetchListing(listingId: string): Promise<unknown>;
  children(shown: Shown): ReactNode;
};

/** A host's screen of one listing, which stays until the next one that they choose has loaded. */
export function SwitchedListingScreen({
  title,
  listingIdFromRoute,
  linkHandlingID,
  skeleton,
  hasCompactSelector = false,
  fetchListing,
  children,
}: Props) {
  const selection = useLinkedListingSelection({ listingIdFromRoute, linkHandlingID });
  const { allManageable, inactive, selectedListingId = '', initialized, error } = selection;

  const { displayedListing, selectorListing, isListingSwitching, isResuming, handleSelectListingId } =
    useHostListingSwitchFlow({ ...selection, refetchOnSwitch: () => fetchListing(selectedListingId) });
  const goToHostHome = useNavigateToHostHome();

  if (!initialized || selection.loading) return <HostTabLayout>{skeleton}</HostTabLayout>;

  const loader = <Loader loading={isResuming} transparent />;
  if (displayedListing)
    return (
      <>
        {children({
          listing: displayedListing,
          isListingSwitching,
          listingSelector: allManageable.length > 1 && (
            <ListingSelectorV2
              directSelection
              compactTrigger={hasCompactSelector}
              showListingStatus
              listings={allManageable}
              selectedListing={selectorListing}
              onSelectListingId={handleSelectListingId}
              onStartSelecting={() => SegmentService.client?.hostPressedSwitchListing({})}
            />
          ),
        })}
        {loader}
      </>
    );

  if (allManageable.length === 0 && (inactive.length > 0 || !error))
    return <NoListingsScreen listing={inactive[0]} />;

  return (
    <HostTabLayout
      title={title}
      error={allManageable.length === 0}
      errorComponent={<LoadFailure message="Your listings did not load." onRetry={selection.refetch} />}
    >
      <HostListingSelectionStates
        {...selection}
        onSelectListingId={handleSelectListingId}
        onSelectorDismissed={goToHostHome}
      />
      {loader}
    </HostTabLayout>
  );
}
