/*
 * Decides which of the host's listings the dashboard is about and shows its tabs. The route's
 * params feed the selection hook, whose answer leads to one of several views: a skeleton while
 * waiting, a page for hosts without a manageable listing, a load failure, a chooser, or the
 * selector above the tabs. Picks from the selector and from the chooser take the same path, which
 * either resumes an unfinished listing or asks for the selection to change. The tabs get no
 * listing id from here.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { presets } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { Loader } from '@/components/loader/modal/Loader';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { tellUndone } from '@/core/toast/tellRefusal';
import { usePassIntroduction } from '@/domain/hosting/introducing-memberships/usePassIntroduction';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import { ListingSkeleton } from '@/domain/hosting/my-listings/ListingSkeleton';
import { NoListingsScreen } from '@/domain/hosting/my-listings/NoListingsScreen';
import { useNavigateToHostHome } from '@/domain/hosting/my-listings/useNavigateToHostHome';
import { isListingIncompleteForHostFlows } from '@/domain/hosting/selected-listing/manageTabSelection';
import { useLinkedListingSelection } from '@/domain/hosting/selected-listing/useLinkedListingSelection';
import { useResumeListing } from '@/domain/hosting/unfinished/useResumeListing';
import { HostListingSelectionStates } from '@/domain/listing-selector/HostListingSelectionStates';
import { ListingSelectorV2 } from '@/domain/listing-selector/ListingSelectorV2';
import type { HostAnalyticsRoutes } from '@/screens/App/navigation/HostAnalyticsRoutes';
import { EarningsNavigator } from './dashboard/EarningsNavigator';

/** The hosting dashboard: one of the host's listings, what is left to do for it, how it does and how to promote it. */
export function HostAnalyticsScreen({ route }: NativeStackScreenProps<HostAnalyticsRoutes, 'Dashboard'>) {
  // The params are absent when the screen is opened without a link, and then no listing or tab is
  // asked for.
  const { initialListingId, initialTab, scrollToReviews } = route.params ?? {};
  // Anew with each way here, by a link or by another screen.
  const linkHandlingID = route.params;

  const selection = useLinkedListingSelection({ listingIdFromRoute: initialListingId, linkHandlingID });
  const { allManageable, inactive, selectedListingId, initialized, error, select } = selection;

  const isFocused = useIsScreenFocused();
  // Counts a view each time the screen gains focus, thus also on coming back from a screen above
  // it. Losing focus runs the effect too, but sends nothing.
  useEffect(() => {
    if (isFocused) SegmentService.client?.hostViewedPerfDashboard({});
  }, [isFocused]);

  const [pickedId, setPickedId] = useState<string>();
  const { resume, isResuming } = useResumeListing();
  const pick = async (id: string) => {
    // An unfinished listing is resumed instead of selected. Returning before setPickedId leaves
    // the dashboard's selection as it was.
    const unfinished = allManageable.find((each) => each.id === id && isListingIncompleteForHostFlows(each));
    if (unfinished) return resume(unfinished);
    // Set before the request, so that the introduction is already looked up for the new listing
    // while the selection is on its way. Clearing it afterwards hands the lookup back to
    // selectedListingId, which is still the former listing if the pick was refused.
    setPickedId(id);
    tellUndone({ done: await select(id) });
    setPickedId(undefined);
  };

  const goToHostHome = useNavigateToHostHome();
  // Known before the tabs show: the introduction's card heads them, and coming late it would push what is below from
  // under a finger.
  const isIntroducing = usePassIntroduction('hosting', pickedId ?? selectedListingId ?? null);

  // Undefined when nothing is selected, or when the selected id is not among the manageable
  // listings. The chooser then takes the place of the tabs.
  const listing = allManageable.find(({ id }) => id === selectedListingId);
  // The introduction holds things up only if there is a listing to show it for, and only while its
  // answer is undefined. A false is an answer and ends the wait.
  const isWaiting = !initialized || selection.loading || (!!listing && isIntroducing === undefined);
  // An empty list alone does not prove that the host has no listings, as loading may have failed.
  // With an error and no inactive listing, the layout below offers a retry instead; an inactive
  // listing is shown even if there was an error.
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
      <Loader loading={isResuming} transparent />
    </HostTabLayout>
  );
}

const styles = StyleSheet.create({
  padded: { paddingHorizontal: horizontalSpacing.midLarge },
  selector: { paddingBottom: presets[3] },
});
