/*
 * Holds the place of the greeting choices and the panel below them with three rows and a block 280
 * high. The wrapper is a single accessible element, so a screen reader hears "Loading" instead of
 * separate boxes.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/**
 * Used as React keys, never shown; the length sets the number of rows.
 */
const CHOICES = ['will', 'may', 'will not'];

/** Three choices over a panel. */
export const AccessSkeleton = () => (
  <View accessible aria-busy aria-label="Loading">
    {CHOICES.map((name) => (
      <View key={name} style={styles.row}>
        <SkeletonLoader width="55%" height={18} style={styles.box} />
        <SkeletonLoader width={28} height={28} style={styles.disc} />
      </View>
    ))}
    <SkeletonLoader height={280} style={styles.panel} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: presets[3],
  },
  box: { borderRadius: radius.md },
  disc: { borderRadius: radius.full },
  panel: { marginTop: presets[2], borderRadius: 20 },
});
