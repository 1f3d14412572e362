import { colors, presets, radius } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { HostEarningsSwitchTabSwitchTo } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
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
    <View style={styles.panel}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {listingId ? <EarningsGraph /> : <FirstListing />}
        <ManageStripeCard />
        <EarningsSummary />
      </ScrollView>
    </View>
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
});
