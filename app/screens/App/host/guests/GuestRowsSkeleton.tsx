/*
 * Draws six placeholder rows with the cell styles of useGuestColumns. The group is announced as
 * one progress bar under a single label.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { useGuestColumns } from './useGuestColumns';

/**
 * The numbers serve as React keys, and their count sets how many rows are drawn.
 */
const ROWS = [1, 2, 3, 4, 5, 6];
const PHOTO = 36;

/** In the place of the first rows of the table, column by column. */
export function GuestRowsSkeleton() {
  // Each cell takes its column's style, also the one for actions, which stays empty but keeps its
  // place in the row.
  const columns = useGuestColumns();
  return (
    <View role="progressbar" aria-label="Loading your guests">
      {ROWS.map((row) => (
        <View key={row} style={[...columns.row, styles.row]}>
          <View style={[columns.name, styles.person]}>
            <SkeletonLoader width={PHOTO} height={PHOTO} style={styles.photo} />
            <SkeletonLoader width="45%" height={14} style={styles.words} />
          </View>
          <View style={columns.total}>
            <SkeletonLoader width="70%" height={14} style={styles.value} />
          </View>
          <View style={columns.lastVisit}>
            <SkeletonLoader width="85%" height={14} style={styles.value} />
          </View>
          <View style={columns.actions} />
        </View>
      ))}
    </View>
  );
}

/**
 * The photo is a square of PHOTO points, which the full radius rounds to a circle.
 */
const styles = StyleSheet.create({
  row: { minHeight: 64 },
  person: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  photo: { borderRadius: radius.full },
  words: { borderRadius: radius.sm },
  value: { alignSelf: 'flex-end', borderRadius: radius.sm },
});
