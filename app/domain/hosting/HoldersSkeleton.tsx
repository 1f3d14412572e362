/*
 * Draws a fixed set of loading rows under one progress bar, which a screen reader announces by the
 * given `label`.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { PictureRowLoading } from '@/components/loader/PictureRowLoading';

/**
 * One row is drawn for each entry, and the entry is its key, so they have to be distinct.
 */
const ROWS = ['first', 'second', 'third'];

/** Placeholder for the rows that name the holders of a host's passes. */
export const HoldersSkeleton = ({ label }: { label: string }) => (
  <View role="progressbar" aria-label={label}>
    {ROWS.map((row) => (
      <PictureRowLoading key={row} pictureSize={48} widths={['50%', '75%']} style={styles.row} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { marginHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
});
