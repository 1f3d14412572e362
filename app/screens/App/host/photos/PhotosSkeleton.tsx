/*
 * Holds the place of the photo grid with six pulsing-free plain placeholders, sized by the same
 * layout function as the real tiles.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { horizontalSpacing } from '@/components/theme/spacing';
import { GAP, getPhotoGridLayout } from './photoGridLayout';

const TILES = [0, 1, 2, 3, 4, 5];

export function PhotosSkeleton() {
  const { tile } = getPhotoGridLayout(useWindowDimensions().width);
  return (
    <View accessible aria-busy aria-label="Loading" style={styles.grid}>
      {TILES.map((index) => (
        <SkeletonLoader key={index} {...tile} style={styles.tile} />
      ))}
    </View>
  );
}

/**
 * No column gap is set: `space-between` leaves what two tiles do not fill, such as 335 - 2 × 162 =
 * 11.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: GAP,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  tile: { borderRadius: 10 },
});
