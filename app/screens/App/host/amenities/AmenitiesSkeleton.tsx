/*
 * Stands in for the first amenities section with a heading bar and rows of icon, title and button
 * shapes. Assistive technology meets the whole as a single busy element with one label, not as a
 * series of empty shapes.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

/**
 * One row per entry. The uneven widths make the bars look like titles of different lengths.
 */
const TITLES = ['45%', '30%', '55%', '35%', '40%', '50%', '30%'] as const;

/** The first section while it loads. */
export const AmenitiesSkeleton = () => (
  <View accessible aria-busy aria-label="Loading amenities">
    <SkeletonLoader width="40%" height={22} style={styles.words} />
    {TITLES.map((width, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows are all the same
      <View key={row} style={styles.row}>
        <SkeletonLoader width={40} height={40} style={styles.round} />
        <View style={styles.title}>
          <SkeletonLoader width={width} height={16} style={styles.words} />
        </View>
        <SkeletonLoader width={68} height={32} style={styles.round} />
      </View>
    ))}
  </View>
);

/**
 * With the full radius the 40 by 40 shape becomes a circle and the 68 by 32 one a pill.
 */
const styles = StyleSheet.create({
  row: { height: 64, flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  title: { flex: 1 },
  words: { borderRadius: radius.sm },
  round: { borderRadius: radius.full },
});
