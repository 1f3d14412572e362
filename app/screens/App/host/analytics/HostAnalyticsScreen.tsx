import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { presets } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { lazyPiece } from '@/components/lazyPiece';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { tellUndone } from '@/core/toast/tellRefusal';
import { usePassIntroduction } from '@/domain/hosting/introducing-memberships/usePassIntroduction';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import { ListingSkeleton } from '@/domain/hosting/my-listings/ListingSkeleton';
import { isListingIncompleteForHostFlows } from '@/domain/hosting/my-listings/manageTabSelection';
import { NoListingsScreen } from '@/domain/hosting/my-listings/NoListingsScreen';
import { useHostListingStoreSync } from '@/domain/hosting/my-listings/useHostListingStoreSync';
import { useHostRouteListingSelection } from '@/domain/hosting/my-listings/useHostRouteListingSelection';
import { useHostSelectedListing } from '@/domain/hosting/my-listings/useHostSelectedListing';
import { useManageListingAutoSelection } from '@/domain/hosting/my-listings/useManageListingAutoSelection';
import { useNavigateToHostHome } from '@/domain/hosting/my-listings/useNavigateToHostHome';
import { usePersistListingSelection } from '@/domain/hosting/my-listings/usePersistListingSelection';
import { useResumeListing } from '@/domain/hosting/unfinished/useResumeListing';
import { HostListingSelectionStates } from '@/domain/listing-selector/HostListingSelectionStates';
import { ListingSelectorV2 } from '@/domain/listing-selector/ListingSelectorV2';
import type { HostAnalyticsRoutes } from '@/screens/App/navigation/HostAnalyticsRoutes';
import { EarningsNavigator } from './dashboard/EarningsNavigator';

const IntroducingMembershipsCard = lazyPiece<{ section: 'hosting'; listingId: string }>(
  () =>
    require('@/domain/hosting/introducing-memberships/IntroducingMembershipsCard').IntroducingMembershipsCard,
);

/** The hosting dashboard: one of the host's listings, what is left to do for it, how it does and how to promote it. */
export function HostAnalyticsScreen({ route }: NativeStackScreenProps<HostAnalyticsRoutes, 'Dashboard'>) {
  const { initialListingId, initialTab, scrollToReviews } = route.params ?? {};
  // Other screens come here without a link, and each time anew.
  const linkHandlingID = route.params?.linkHandlingID ?? route.params;

  const selection = useManageListingAutoSelection({ listingIdFromRoute: initialListingId });
  const { allManageable, inactive, selectedListingId, initialized, error } = selection;
  const { syncSelectedListingToStores } = useHostSelectedListing({
    skip: !initialized || allManageable.length === 0,
  });
  const select = usePersistListingSelection(selection);
  useHostListingStoreSync({ ...selection, syncSelectedListingToStores });
  useHostRouteListingSelection({
    initialListingId,
    linkHandlingID,
    allManageableLength: allManageable.length,
    applyListingSelection: select,
  });

  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (isFocused) SegmentService.client?.hostViewedPerfDashboard({});
  }, [isFocused]);

  const { resume } = useResumeListing();
  const pick = async (id: string) => {
    const unfinished = allManageable.find((each) => each.id === id && isListingIncompleteForHostFlows(each));
    if (unfinished) await resume(unfinished);
    else tellUndone({ done: await select(id) });
  };

  const goToHostHome = useNavigateToHostHome();
  // The card stands above the tabs, which it would push from under a finger.
  const isIntroducing = usePassIntroduction('hosting', selectedListingId ?? null);

  const listing = allManageable.find(({ id }) => id === selectedListingId);
  const isWaiting = !initialized || selection.loading || (!!listing && isIntroducing === undefined);
  if (!isWaiting && allManageable.length === 0 && (inactive.length > 0 || !error))
    return <NoListingsScreen listing={inactive[0]} />;

  return (
    <HostTabLayout
      title="Hosting"
      error={!isWaiting && allManageable.length === 0}
      errorComponent={<LoadFailure message="Your listings did not load." onRetry={selection.refetch} />}
    >
      <ScreenStatusBar barStyle="dark-content" />
      {isWaiting ? (
        <View style={styles.padded}>
          <ListingSkeleton />
        </View>
      ) : listing ? (
        <>
          {isIntroducing && <IntroducingMembershipsCard section="hosting" listingId={listing.id} />}
          {allManageable.length > 1 && (
            <View style={[styles.padded, styles.selector]}>
              <ListingSelectorV2
                directSelection
                listings={allManageable}
                selectedListing={listing}
                onSelectListingId={pick}
                onStartSelecting={() => SegmentService.client?.hostPressedSwitchListing({})}
              />
            </View>
          )}
          <EarningsNavigator
            selectedTab={initialTab}
            linkHandlingID={linkHandlingID}
            scrollToReviews={scrollToReviews}
          />
        </>
      ) : (
        <HostListingSelectionStates
          shouldShowListingSelectorOnly={selection.shouldShowListingSelectorOnly}
          isResolvingSelection={selection.isResolvingSelection}
          allManageable={allManageable}
          onSelectListingId={pick}
          onSelectorDismissed={goToHostHome}
        />
      )}
    </HostTabLayout>
  );
}

const styles = StyleSheet.create({
  padded: { paddingHorizontal: horizontalSpacing.midLarge },
  selector: { paddingBottom: presets[3] },
});
