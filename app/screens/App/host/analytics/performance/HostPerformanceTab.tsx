/*
 * Shows how the selected listing does, in blocks that load on their own, and can lead the host
 * down to the reviews. The stats, tips, scores and reviews report when they are loaded. With the
 * scrollToReviews parameter set, a cover lies over the page until all four have reported or
 * patience runs out. Then the parameter is cleared, which takes the cover away, and the page
 * scrolls.
 */
import type { NavigationProp, RouteProp } from '@react-navigation/native';
import { colors, presets, useReducedMotion } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { HostPerfSwitchDashboardSwitchTo } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { Reviews } from '@/domain/hosting/Reviews';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { Tips } from '@/domain/hosting/tips/Tips';
import type { DashboardTabs } from '@/screens/App/host/analytics/dashboard/DashboardTabs';
import { PassIntroduction } from '@/screens/App/host/analytics/dashboard/PassIntroduction';
import { StatusBanner } from './StatusBanner';
import { Scores } from './scores/Scores';
import { Stats } from './stats/Stats';

type Props = {
  navigation: NavigationProp<DashboardTabs, 'Performance'>;
  route: RouteProp<DashboardTabs, 'Performance'>;
};

/**
 * The keys are what a link to the reviews waits for. The status banner is not among them, so it
 * cannot hold the link up. A new key needs a block that reports it, or such links wait out
 * PATIENCE.
 */
const NOTHING_LOADED = { stats: false, tips: false, scores: false, reviews: false };
/** How long a link to the reviews waits for all that stands above them. */
const PATIENCE = 8000;
const SETTLING = 150;

/** How the selected listing does, and what would help it. */
export function HostPerformanceTab({ navigation, route }: Props) {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const isFocused = useIsScreenFocused();
  // An effect event keeps the tracking out of the dependencies, so the effect runs only when the
  // focus or the listing changes.
  const track = useEffectEvent((id: string) => {
    const switchTo = HostPerfSwitchDashboardSwitchTo.Performance;
    SegmentService.client?.hostPerfSwitchDashboard({ listingId: id, switchTo });
  });
  useEffect(() => {
    if (isFocused && listingId) track(listingId);
  }, [isFocused, listingId]);

  const [loaded, setLoaded] = useState(NOTHING_LOADED);
  // Several blocks may report before the next render, so each report is merged into the latest
  // state. A false report makes the page incomplete again.
  const hear = (block: keyof typeof loaded) => (isLoaded: boolean) =>
    setLoaded((known) => ({ ...known, [block]: isLoaded }));

  const page = useRef<ScrollView>(null);
  const reviewsTop = useRef(0);
  const isStill = useReducedMotion();
  // Clearing the parameter makes the effect below clean up, so the scroll has a timer of its own
  // that this cleanup does not touch. The position is read when that timer fires, so a late change
  // of height still counts.
  const showReviews = useEffectEvent(() => {
    navigation.setParams({ scrollToReviews: false });
    setTimeout(() => page.current?.scrollTo({ y: reviewsTop.current, animated: !isStill }), SETTLING);
  });
  const isAwaitingReviews = !!route.params?.scrollToReviews;
  const isWhole = Object.values(loaded).every(Boolean);
  useEffect(() => {
    if (!isAwaitingReviews || !isFocused) return;
    // With the scores still out the wait is 8000 ms, and the scroll follows 150 ms later. Losing
    // the focus cancels the wait, and coming back starts it anew.
    const timer = setTimeout(showReviews, isWhole ? 0 : PATIENCE);
    return () => clearTimeout(timer);
  }, [isAwaitingReviews, isFocused, isWhole]);

  return (
    <View style={styles.tab}>
      <ScrollView ref={page} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View
          onLayout={({ nativeEvent: { layout } }) => {
            // The blocks come first in the page, so the reviews begin at their height plus the
            // page's top padding. Leaving the padding out keeps that much room above the reviews
            // after the scroll.
            reviewsTop.current = layout.height;
          }}
          style={styles.blocks}
        >
          <PassIntroduction />
          <Stats style={styles.padded} onDataLoaded={hear('stats')} />
          <StatusBanner style={styles.banner} />
          <View style={styles.tips}>
            <Tips type="Performance" onDataLoaded={hear('tips')} />
          </View>
          <View style={styles.padded}>
            <Scores onDataLoaded={hear('scores')} />
          </View>
        </View>
        <Reviews onDataLoaded={hear('reviews')} />
      </ScrollView>
      {isAwaitingReviews && (
        <View role="progressbar" aria-label="Loading your reviews" style={styles.cover}>
          <ActivityIndicator size="large" color={colors['accent-500']} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, backgroundColor: colors['background-primary'] },
  page: { paddingTop: presets[2], paddingBottom: presets[4] },
  blocks: { gap: presets[4], paddingBottom: presets[4] },
  padded: { paddingHorizontal: horizontalSpacing.midLarge },
  banner: { marginHorizontal: horizontalSpacing.midLarge },
  // Their shadows bring room of their own.
  tips: { marginBottom: -presets[3] },
  cover: { ...StyleSheet.absoluteFill, paddingTop: presets[6], backgroundColor: colors.white },
});
