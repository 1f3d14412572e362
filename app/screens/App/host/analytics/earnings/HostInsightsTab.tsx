import { presets } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { horizontalSpacing } from '@/components';
import { HostEarningsSwitchTabSwitchTo } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useHostAnalyticsStore } from '@/domain/hosting/my-listings/hostAnalyticsStore';
import { EarningsGraph } from './EarningsGraph';
import { EarningsSummary } from './EarningsSummary';
import { FirstListing } from './FirstListing';
import { ManageStripeCard } from './ManageStripeCard';

export function HostInsightsTab() {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const isFocused = useIsScreenFocused();
  const track = useEffectEvent(() => {
    SegmentService.client?.hostEarningsSwitchTab({
      listingId,
      switchTo: HostEarningsSwitchTabSwitchTo.Insights,
    });
  });
  useEffect(() => {
    if (isFocused) track();
  }, [isFocused]);

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
      {listingId ? <EarningsGraph /> : <FirstListing />}
      <ManageStripeCard />
      <EarningsSummary />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  cards: {
    gap: presets[3],
    paddingTop: presets[4],
    paddingBottom: presets[5],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
