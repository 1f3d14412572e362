/*
 * Draws a grey line in a bordered row at least 60 high, marked as busy. The width is a percentage
 * of the row, so rows below each other can be given different lengths.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/** A row of a `SectionList` that is on its way. */
export const RowSkeleton = ({ width = '45%' }: { width?: `${number}%` }) => (
  <View aria-busy style={styles.row}>
    <SkeletonLoader width={width} height={18} style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: 60,
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  line: { borderRadius: radius.sm },
});
