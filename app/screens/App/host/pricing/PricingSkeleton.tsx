/*
 * Holds the place of the pricing content while it loads, with two blocks that assistive technology
 * meets as a single busy element named "Loading".
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/** The note on the scheme above its prices. */
export const PricingSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.body}>
    <SkeletonLoader height={130} style={styles.card} />
    <SkeletonLoader height={320} style={styles.card} />
  </View>
);

const styles = StyleSheet.create({
  body: { gap: presets[3], paddingTop: presets[3] },
  card: { borderRadius: radius.lg },
});
