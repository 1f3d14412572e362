/*
 * Draws the placeholder of a menu row, a disc and a bar beside it, where `width` varies the bar so
 * that stacked rows need not look alike.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/** A row of a `SectionList` that is on its way. */
export const RowSkeleton = ({ width = '45%' }: { width?: `${number}%` }) => (
  <View aria-busy style={styles.row}>
    <SkeletonLoader width={40} height={40} style={styles.disc} />
    <SkeletonLoader width={width} height={18} style={styles.line} />
  </View>
);

/**
 * The disc's 40 and twice the padding of 12 make the `minHeight` of 64.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: 64,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  disc: { borderRadius: radius.full },
  line: { borderRadius: radius.sm },
});
