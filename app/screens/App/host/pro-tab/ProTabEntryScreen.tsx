import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useHostHeaderActions } from '@/domain/hosting/header/useHostHeaderActions';
import { useHostListingSwitchFlow } from '@/domain/hosting/listing-switch/useHostListingSwitchFlow';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import { NoListingsScreen } from '@/domain/hosting/my-listings/NoListingsScreen';
import { useHostListingStoreSync } from '@/domain/hosting/my-listings/useHostListingStoreSync';
import { useHostRouteListingSelection } from '@/domain/hosting/my-listings/useHostRouteListingSelection';
import { useHostSelectedListing } from '@/domain/hosting/my-listings/useHostSelectedListing';
import { useManageListingAutoSelection } from '@/domain/hosting/my-listings/useManageListingAutoSelection';
import { useNavigateToHostHome } from '@/domain/hosting/my-listings/useNavigateToHostHome';
import { usePersistListingSelection } from '@/domain/hosting/my-listings/usePersistListingSelection';
import { useHostProTabBadges } from '@/domain/hosting/pro-tab/useHostProTabBadges';
import { HostListingSelectionStates } from '@/domain/listing-selector/HostListingSelectionStates';
import { ListingSelectorV2 } from '@/domain/listing-selector/ListingSelectorV2';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import { fetchProTab } from './fetchProTab';
import { ProTab } from './ProTab';
import { ProTitleRow } from './ProTitleRow';
import { ProTabSkeleton } from './skeleton/ProTabSkeleton';
import { useProData } from './useProData';

/** The Pro tab: one of the host's listings, the other ones behind a switcher. */
export function ProTabEntryScreen({ route }: BottomTabScreenProps<HostTabRoute, 'ProTab'>) {
  const { listingId, initialTab } = route.params ?? {};

  const selection = useManageListingAutoSelection({ listingIdFromRoute: listingId });
  const { allManageable, inactive, selectedListingId, initialized, error } = selection;
  const { syncSelectedListingToStores } = useHostSelectedListing({
    skip: !initialized || allManageable.length === 0,
  });
  useHostListingStoreSync({ ...selection, syncSelectedListingToStores });
  useHostRouteListingSelection({
    initialListingId: listingId,
    linkHandlingID: route.params,
    allManageableLength: allManageable.length,
    applyListingSelection: usePersistListingSelection(selection),
  });

  const client = useApolloClient();
  const { displayedListing, selectorListing, isListingSwitching, handleSelectListingId } =
    useHostListingSwitchFlow({
      ...selection,
      refetchOnSwitch: () => fetchProTab(client, selectedListingId),
    });
  const { pro, isLoading, load } = useProData(displayedListing?.id);

  const { headerRight, hostingGuideSheet } = useHostHeaderActions({
    listingId: displayedListing?.id,
    listingType: displayedListing?.listingType?.name,
  });
  useNavBadgeDismissal();
  const goToHostHome = useNavigateToHostHome();

  const isWaiting = !initialized || selection.loading;
  if (!isWaiting && allManageable.length === 0 && (inactive.length > 0 || !error))
    return <NoListingsScreen listing={inactive[0]} />;

  if (isWaiting || isLoading)
    return (
      <HostTabLayout>
        <ProTabSkeleton />
      </HostTabLayout>
    );

  if (selection.shouldShowListingSelectorOnly || selection.isResolvingSelection)
    return (
      <HostTabLayout>
        <View style={styles.title}>
          <ProTitleRow />
        </View>
        <HostListingSelectionStates
          {...selection}
          onSelectListingId={handleSelectListingId}
          onSelectorDismissed={goToHostHome}
        />
      </HostTabLayout>
    );

  return (
    <>
      <HostTabLayout>
        {displayedListing && pro ? (
          <ProTab
            data={pro}
            listingId={displayedListing.id}
            initialTab={initialTab}
            linkHandlingID={route.params}
            headerActions={headerRight}
            isListingSwitching={isListingSwitching}
            listingSelector={
              allManageable.length > 1 && (
                <ListingSelectorV2
                  directSelection
                  compactTrigger
                  showListingStatus
                  listings={allManageable}
                  selectedListing={selectorListing}
                  onSelectListingId={handleSelectListingId}
                  onStartSelecting={() => SegmentService.client?.hostPressedSwitchListing({})}
                />
              )
            }
          />
        ) : (
          <>
            <View style={styles.title}>
              <ProTitleRow actions={headerRight} />
            </View>
            <View style={styles.failure}>
              {displayedListing ? (
                <LoadFailure message="There was an issue loading Pro tab. Please try again." onRetry={load} />
              ) : (
                <LoadFailure message="Your listings did not load." onRetry={selection.refetch} />
              )}
            </View>
          </>
        )}
      </HostTabLayout>
      {hostingGuideSheet}
    </>
  );
}

/** The tab bar marks this tab until the host has been here. */
function useNavBadgeDismissal() {
  const isFocused = useIsScreenFocused();
  const { showProNavBadge, dismissNavBadge } = useHostProTabBadges();
  useEffect(() => {
    if (isFocused && showProNavBadge) dismissNavBadge();
  }, [isFocused, showProNavBadge, dismissNavBadge]);
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: horizontalSpacing.midLarge },
  failure: { flex: 1, justifyContent: 'center', paddingHorizontal: horizontalSpacing.midLarge },
});
