import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

const BARS = ['45%', '70%', '55%', '90%', '65%'] as const;

/** As high as the chart that comes. */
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
    height: 200,
    paddingBottom: presets[4],
  },
  bar: { borderTopLeftRadius: radius.sm, borderTopRightRadius: radius.sm },
});
