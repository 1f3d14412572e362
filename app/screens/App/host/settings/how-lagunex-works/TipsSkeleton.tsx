/*
 * Draws grey blocks where the tips will appear, announced to screen readers as a single busy
 * "Loading" element.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/**
 * The words serve as React keys and are not shown; their number sets how many placeholder tips are
 * drawn.
 */
const TIPS = ['first', 'second', 'third', 'fourth'];

/** In the place of the tips: a few titles, each with its paragraph. */
export const TipsSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.tips}>
    {TIPS.map((name) => (
      <View key={name} style={styles.tip}>
        <SkeletonLoader width="70%" height={24} style={styles.words} />
        <SkeletonLoader height={72} style={styles.words} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tips: { gap: presets[5], paddingTop: presets[2] },
  tip: { gap: presets[2] },
  words: { borderRadius: radius.sm },
});
