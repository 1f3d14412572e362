import { presets } from 'korvane';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { horizontalSpacing } from '@/components';
import { HostEarningsSwitchTabSwitchTo } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { hostAnalyticsStore } from '@/domain/hosting/my-listings/hostAnalyticsStore';
import { EarningsGraph } from './EarningsGraph';
import { EarningsSummary } from './EarningsSummary';
import { ManageStripeCard } from './ManageStripeCard';

export function HostInsightsTab() {
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (!isFocused) return;
    SegmentService.client?.hostEarningsSwitchTab({
      listingId: hostAnalyticsStore.getState().selectedListingId,
      switchTo: HostEarningsSwitchTabSwitchTo.Insights,
    });
  }, [isFocused]);

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
      <EarningsGraph />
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
