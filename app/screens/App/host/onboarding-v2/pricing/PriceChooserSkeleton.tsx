/*
 * Draws what stands in for a price chooser while it loads: three round loaders in a row, the
 * middle one largest, above a pill-shaped one. The discs shrink on a small screen while the pill
 * keeps its size, and the outer view is a single accessible element that reports itself as busy.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useIsSmallScreen } from '@/components';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/**
 * Diameters, drawn in key order: on a small screen 200 becomes 130 and 120 becomes 78.
 */
const DISCS = { lower: 120, chosen: 200, higher: 120 };
const SMALL = 0.65;

/** The chosen price between its neighbours, and the way to compare it. */
export function PriceChooserSkeleton() {
  const scale = useIsSmallScreen() ? SMALL : 1;
  return (
    <View accessible aria-busy aria-label="Loading" style={styles.chooser}>
      <View style={styles.discs}>
        {Object.entries(DISCS).map(([name, size]) => (
          <SkeletonLoader key={name} width={size * scale} height={size * scale} style={styles.disc} />
        ))}
      </View>
      <SkeletonLoader width={280} height={44} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  chooser: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: presets[6] },
  discs: { flexDirection: 'row', alignItems: 'center', gap: presets[4] },
  disc: { borderRadius: radius.full },
  button: { borderRadius: radius.full },
});
