import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { LoadFailure } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { useHostListingSwitchFlow } from '@/domain/hosting/listing-switch/useHostListingSwitchFlow';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import { NoListingsScreen } from '@/domain/hosting/my-listings/NoListingsScreen';
import { useHostListingStoreSync } from '@/domain/hosting/my-listings/useHostListingStoreSync';
import { useHostRouteListingSelection } from '@/domain/hosting/my-listings/useHostRouteListingSelection';
import { useHostSelectedListing } from '@/domain/hosting/my-listings/useHostSelectedListing';
import { useManageListingAutoSelection } from '@/domain/hosting/my-listings/useManageListingAutoSelection';
import { useNavigateToHostHome } from '@/domain/hosting/my-listings/useNavigateToHostHome';
import { usePersistListingSelection } from '@/domain/hosting/my-listings/usePersistListingSelection';
import { HostListingSelectionStates } from '@/domain/listing-selector/HostListingSelectionStates';
import { ListingSelectorV2 } from '@/domain/listing-selector/ListingSelectorV2';
import type { HostEarningsRoutes } from '@/screens/App/navigation/HostEarningsRoutes';
import { EarningsScreenSkeleton } from './EarningsScreenSkeleton';
import type { EarningsTimeframe } from './earningsTimeframes';
import { fetchEarningsHome } from './fetchEarningsHome';
import { ListingEarnings } from './ListingEarnings';

/** How the host's business goes: one listing's earnings, its score, and what would raise it. */
export function EarningsScreenV2({ route }: NativeStackScreenProps<HostEarningsRoutes, 'EarningsHome'>) {
  const listingIdFromRoute = route.params?.initialListingId;
  const selection = useManageListingAutoSelection({ listingIdFromRoute });
  const { allManageable, inactive, selectedListingId, initialized, error } = selection;
  const { syncSelectedListingToStores } = useHostSelectedListing({
    skip: !initialized || allManageable.length === 0,
  });
  useHostListingStoreSync({ ...selection, syncSelectedListingToStores });
  useHostRouteListingSelection({
    initialListingId: listingIdFromRoute,
    linkHandlingID: route.params,
    allManageableLength: allManageable.length,
    applyListingSelection: usePersistListingSelection(selection),
  });

  const client = useApolloClient();
  const [timeframe, setTimeframe] = useState<EarningsTimeframe>('all_time');
  const { displayedListing, selectorListing, isListingSwitching, handleSelectListingId } =
    useHostListingSwitchFlow({
      ...selection,
      refetchOnSwitch: () => fetchEarningsHome(client, selectedListingId ?? '', timeframe),
    });
  const goToHostHome = useNavigateToHostHome();

  const isWaiting = !initialized || selection.loading;
  if (!isWaiting && allManageable.length === 0 && (inactive.length > 0 || !error))
    return <NoListingsScreen listing={inactive[0]} />;

  if (isWaiting)
    return (
      <HostTabLayout>
        <EarningsScreenSkeleton />
      </HostTabLayout>
    );

  if (displayedListing)
    return (
      <ListingEarnings
        listing={displayedListing}
        isListingSwitching={isListingSwitching}
        timeframe={timeframe}
        onTimeframeChange={setTimeframe}
        listingSelector={
          allManageable.length > 1 && (
            <ListingSelectorV2
              directSelection
              listings={allManageable}
              selectedListing={selectorListing}
              onSelectListingId={handleSelectListingId}
              onStartSelecting={() => SegmentService.client?.hostPressedSwitchListing({})}
            />
          )
        }
      />
    );

  return (
    <HostTabLayout
      title="Earnings"
      error={allManageable.length === 0}
      errorComponent={<LoadFailure message="Your listings did not load." onRetry={selection.refetch} />}
    >
      <HostListingSelectionStates
        {...selection}
        onSelectListingId={handleSelectListingId}
        onSelectorDismissed={goToHostHome}
      />
    </HostTabLayout>
  );
}
