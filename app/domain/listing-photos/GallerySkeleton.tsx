/*
 * Holds the gallery's place while it loads, with loaders put where `placeTile` puts the photos of
 * that generation, and announced as one busy element.
 */
import { radius } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { getGalleryWidth, placeTile, TILE_HEIGHTS } from './galleryLayout';

/**
 * Index 0 is the cover; 1 to 4 make two rows of two beneath it.
 */
const TILES = [0, 1, 2, 3, 4];

export function GallerySkeleton({ generation }: { generation: keyof typeof TILE_HEIGHTS }) {
  const width = getGalleryWidth(useWindowDimensions().width);
  return (
    <View accessible aria-busy aria-label="Loading" style={styles.gallery}>
      {TILES.map((index) => (
        <SkeletonLoader
          key={index}
          style={[styles.tile, placeTile(index, width, TILE_HEIGHTS[generation])]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  gallery: { flex: 1, overflow: 'hidden' },
  tile: { position: 'absolute', borderRadius: radius.md },
});
