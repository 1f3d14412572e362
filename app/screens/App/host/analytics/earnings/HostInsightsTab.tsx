/*
 * Stacks the cards of the insights tab: the listing's name, its chart, the way to Stripe and the
 * averages. The selected id in the analytics store decides what is shown, and the chart and
 * averages are mounted without props. While there is no id, FirstListing takes the chart's place
 * and runs the automatic selection; once the store has one, the chart replaces it. Coming into
 * focus is reported to analytics.
 */
import { Card, colors, presets, radius, Text } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, LoadFailure, OutlineGlyphIcon } from '@/components';
import { HostEarningsSwitchTabSwitchTo } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useUserStore } from '@/core/stores/userStore';
import { useMyPools } from '@/domain/hosting/my-listings/useMyPools';
import { StripeButton } from '@/domain/hosting/payouts/StripeButton';
import { useHasSeveralListings } from '@/domain/hosting/reservations/useHasSeveralListings';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useHostListingStoreSync } from '@/domain/hosting/selected-listing/useHostListingStoreSync';
import { useHostSelectedListing } from '@/domain/hosting/selected-listing/useHostSelectedListing';
import { useManageListingAutoSelection } from '@/domain/hosting/selected-listing/useManageListingAutoSelection';
import { ListingName } from '@/domain/listing-selector/ListingName';
import { ChartSkeleton } from './ChartSkeleton';
import { EarningsGraph } from './EarningsGraph';
import { EarningsSummary } from './EarningsSummary';

export function HostInsightsTab() {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const hasSeveralListings = useHasSeveralListings();
  const isFocused = useIsScreenFocused();
  // As an effect event this reads the listing selected at the time of the call, without making it
  // a trigger: choosing another listing while the tab is in sight reports nothing.
  const track = useEffectEvent(() => {
    SegmentService.client?.hostEarningsSwitchTab({
      listingId,
      switchTo: HostEarningsSwitchTabSwitchTo.Insights,
    });
  });
  // Runs on mounting and on each change of focus. Losing focus gets here too, but is passed over.
  useEffect(() => {
    if (isFocused) track();
  }, [isFocused]);

  // The name is left out for a host of one listing, who has nothing to tell apart. EarningsSummary
  // renders nothing without an id, so the Stripe card is then the last one.
  return (
    <View style={styles.panel}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {hasSeveralListings && listingId && <ChartedListing listingId={listingId} />}
        {listingId ? <EarningsGraph /> : <FirstListing />}
        <ManageStripeCard />
        <EarningsSummary />
      </ScrollView>
    </View>
  );
}

/** Names the space that the figures are of. */
function ChartedListing({ listingId }: { listingId: string }) {
  // With cache-first, listings that are already in the cache spare a request.
  const { data, loading } = useMyPools({ fetchPolicy: 'cache-first' });
  const listing = data.find(({ id }) => id === listingId);
  // While the listings load, ListingName is given undefined. After that, an id that is not among
  // them shows no name.
  return (listing || loading) && <ListingName listing={listing} />;
}

/** Selects a listing for whoever comes here past the dashboard, and stands in the chart's place until then. */
function FirstListing() {
  const selection = useManageListingAutoSelection();
  const { allManageable, initialized, error, refetch } = selection;
  const hasSeveralListings = useHasSeveralListings();
  // Skipped as long as no manageable listing is known.
  const { syncSelectedListingToStores } = useHostSelectedListing({ skip: allManageable.length === 0 });
  useHostListingStoreSync({ ...selection, syncSelectedListingToStores });

  // The name without a listing goes above the skeleton, just as ChartedListing goes above the
  // chart, so the order of the page stays the same when an id arrives.
  if (!initialized)
    return (
      <>
        {hasSeveralListings && <ListingName listing={undefined} />}
        <Card>
          <ChartSkeleton />
        </Card>
      </>
    );
  // After a selection without an error there is nothing to show here: either an id arrives and the
  // chart takes over, or the place stays empty.
  return error ? (
    <Card>
      <LoadFailure message="Your listings did not load." onRetry={refetch} />
    </Card>
  ) : null;
}

/** The way to the account that the host's earnings are paid into. */
function ManageStripeCard() {
  // A missing user or an unset flag counts as not connected.
  const isConnected = useUserStore(({ user }) => !!user?.stripe_account_onboard);
  // StripeButton sets this through setLoading. Here it swaps the logo for a spinner and marks the
  // button as busy.
  const [isOpening, setIsOpening] = useState(false);

  return (
    <StripeButton setLoading={setIsOpening} aria-busy={isOpening}>
      <Card style={styles.card}>
        <Text preset="headline" weight="bold" style={styles.words}>
          {isConnected ? 'Manage Stripe' : 'Connect Stripe'}
        </Text>
        <View style={styles.logo}>
          {isOpening ? (
            <ActivityIndicator color={colors['accent-500']} />
          ) : (
            <LagunexSvg icon="StripeLogo" width={20} height={20} color={colors['accent-600']} />
          )}
        </View>
        <OutlineGlyphIcon name="right" size={12} color={colors['text-secondary']} />
      </Card>
    </StripeButton>
  );
}

const styles = StyleSheet.create({
  // The cards slide under its round edge, as the transactions do.
  panel: {
    flex: 1,
    marginTop: presets[4],
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    backgroundColor: colors['background-secondary'],
    overflow: 'hidden',
  },
  cards: {
    gap: presets[3],
    paddingTop: presets[3],
    paddingBottom: presets[5],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  card: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
  logo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
});
