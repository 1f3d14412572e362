/*
 * Stands in for the start date step while its data loads: a bar for the month, a block for the
 * weeks and two rows shaped like tips. The outer view is one accessible element, so a screen
 * reader hears "Loading" once instead of meeting each shape.
 */
import { MIN_TARGET, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/**
 * The names serve as React keys, so they must differ; their number sets how many rows are drawn.
 */
const TIPS = ['first', 'second'];

export const StartDateSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.step}>
    <SkeletonLoader width="40%" height={24} style={[styles.words, styles.month]} />
    <SkeletonLoader height={6 * MIN_TARGET} style={styles.weeks} />
    {TIPS.map((name) => (
      <View key={name} style={styles.tip}>
        <SkeletonLoader width={40} height={40} style={styles.badge} />
        <View style={styles.lines}>
          <SkeletonLoader width="80%" height={18} style={styles.words} />
          <SkeletonLoader height={56} style={styles.words} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  step: { gap: presets[4] },
  words: { borderRadius: radius.sm },
  // Room for the weekdays below.
  month: { alignSelf: 'center', marginTop: presets[2], marginBottom: presets[3] },
  weeks: { borderRadius: radius.lg },
  tip: { flexDirection: 'row', gap: presets[3] },
  badge: { borderRadius: radius.full },
  lines: { flex: 1, gap: presets[2] },
});
