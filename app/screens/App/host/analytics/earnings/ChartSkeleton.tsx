/*
 * Holds the place of the earnings chart while its figures load, as a row of grey bars. The height
 * is shared with the real chart, so the card does not jump when the figures arrive.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

export const CHART_HEIGHT = 200;

/**
 * The heights serve as React keys as well, so no two may be equal.
 */
const BARS = ['45%', '70%', '55%', '90%', '65%'] as const;

export const ChartSkeleton = () => (
  <View role="progressbar" aria-label="Loading your earnings" style={styles.chart}>
    {BARS.map((height) => (
      <SkeletonLoader key={height} width={24} height={height} style={styles.bar} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  chart: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-around',
    height: CHART_HEIGHT,
    paddingBottom: presets[4],
  },
  bar: { borderTopLeftRadius: radius.sm, borderTopRightRadius: radius.sm },
});
