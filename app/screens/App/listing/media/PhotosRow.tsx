/*
 * Draws one row of equally wide media tiles and hands the pressed item to the caller. Each item is
 * looked up in the complete list, so keys and photo numbers follow its place among all pictures,
 * not its place in the row.
 */
import { colors, presets, radius, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ResponsiveImage } from '@/components';
import type { MediaItem } from '@/domain/listings/getSearchListingImageAndVideos';

type Props = {
  row: MediaItem[];
  /** All that the rows show. */
  images: MediaItem[];
  onPress(item: MediaItem): void;
};

/**
 * `indexOf` compares by identity, so the row must hold the same objects as `images`; a copy would
 * give -1 and the label "Photo 0". Videos count too: a photo right after one opening video is
 * "Photo 2".
 */
export function PhotosRow({ row, images, onPress }: Props) {
  return (
    <View style={styles.row}>
      {row.map((item) => (
        <Touchable
          key={images.indexOf(item)}
          aria-label={item.playbackUrl ? 'Video' : `Photo ${images.indexOf(item) + 1}`}
          style={styles.tile}
          onPress={() => onPress(item)}
        >
          <ResponsiveImage
            source={item.url}
            isVideoThumbnail={!!item.playbackUrl}
            containerStyle={StyleSheet.absoluteFill}
          />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[2] },
  tile: {
    flex: 1,
    aspectRatio: 16 / 9,
    borderRadius: radius.md,
    overflow: 'hidden',
    backgroundColor: colors['accent-100'],
  },
});
