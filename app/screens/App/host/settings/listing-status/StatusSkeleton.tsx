/*
 * Draws grey bars in the shape of a heading with one card, then a heading with two, and presents
 * them to screen readers as a single busy element.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/** The current status, and those to choose from. */
export const StatusSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.body}>
    <SkeletonLoader width="25%" height={22} style={styles.words} />
    <SkeletonLoader height={102} style={styles.card} />
    <SkeletonLoader width="50%" height={22} style={[styles.words, styles.second]} />
    <SkeletonLoader height={102} style={styles.card} />
    <SkeletonLoader height={102} style={styles.card} />
  </View>
);

/**
 * The extra top margin adds to the gap, which sets the second group apart.
 */
const styles = StyleSheet.create({
  body: { gap: presets[3] },
  words: { borderRadius: radius.sm },
  card: { borderRadius: radius.lg },
  second: { marginTop: presets[5] },
});
