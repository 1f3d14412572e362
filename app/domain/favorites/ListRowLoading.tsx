/*
 * Draws grey bars in the layout of a list's row, borrowing the `listRow` styles so that little
 * shifts when the real row takes its place.
 */
import { presets, radius } from 'korvane';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { listRow } from './listRow';

/**
 * `cover` should match the real row's image size, and varying `nameWidth` keeps several
 * placeholders from looking alike.
 */
type Props = { cover: { width: number; height: number }; nameWidth: DimensionValue };

/** Placeholder for a list's row. */
export const ListRowLoading = ({ cover, nameWidth }: Props) => (
  <View style={listRow.row}>
    <SkeletonLoader {...cover} style={listRow.cover} />
    <View style={[listRow.words, styles.lines]}>
      <SkeletonLoader width={nameWidth} height={16} style={styles.line} />
      <SkeletonLoader width="20%" height={12} style={styles.line} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: presets[2] },
  line: { borderRadius: radius.full },
});
