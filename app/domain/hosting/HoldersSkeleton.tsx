import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, SkeletonLoader } from '@/components';

const ROWS = ['first', 'second', 'third'];

/** In the shape of the rows that name who holds a host's passes. */
export const HoldersSkeleton = ({ label }: { label: string }) => (
  <View role="progressbar" aria-label={label}>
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
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    marginHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
  },
  words: { flex: 1, gap: presets[2] },
  round: { borderRadius: radius.full },
});
