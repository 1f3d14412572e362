/*
 * Shows three placeholder rows, a round picture beside two lines of text, while passholders load.
 * The list as a whole carries the progress role and its label, so a screen reader has one thing to
 * announce.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, SkeletonLoader } from '@/components';

/**
 * These serve as React keys; their number is the number of rows.
 */
const ROWS = ['first', 'second', 'third'];

/** In the shape of `PassHolderRow`s. */
export const PassHoldersLoading = () => (
  <View role="progressbar" aria-label="Loading your passholders" style={styles.rows}>
    {ROWS.map((row) => (
      <View key={row} style={styles.row}>
        <SkeletonLoader width={48} height={48} style={styles.round} />
        <View style={styles.words}>
          <SkeletonLoader width="50%" height={18} style={styles.round} />
          <SkeletonLoader width="75%" height={14} style={styles.round} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: presets[4], padding: horizontalSpacing.midLarge },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, gap: presets[2] },
  round: { borderRadius: radius.full },
});
