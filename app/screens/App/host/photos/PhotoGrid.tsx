/*
 * Draws a listing's photos as a grid that can be reordered, with a hint below it and then either
 * an add button or a note that the limit is reached. The grid keeps no state: the list and its
 * operations arrive as props shaped by `useListingImages`, and changes go back through them.
 * `SortablePhotos` calls `drawTile` to get a `PhotoTile`, whose callbacks are already bound to the
 * photo's position. The tile then derives its veil, its band and its buttons from the status of
 * the image.
 */
import { colors, presets, Typography } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type Animated from 'react-native-reanimated';
import type { AnimatedRef } from 'react-native-reanimated';
import { Button } from '@/components/button/Button';
import { OutlineGlyphIcon } from '@/components/icon/OutlineGlyphIcon';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { horizontalSpacing } from '@/components/theme/spacing';
import { getMoveProps } from '@/domain/listing-photos/getMoveProps';
import { ImageStatus, shownUriOf } from '@/domain/listing-photos/listingImages';
import { SortablePhotos, type SortableTile } from '@/domain/listing-photos/SortablePhotos';
import type { useListingImages } from '@/domain/listing-photos/useListingImages';
import { GAP, getPhotoGridLayout } from './photoGridLayout';

/**
 * Taken from the hook's return type, so that a change to its list or operations shows up here as a
 * type error.
 */
type Photos = ReturnType<typeof useListingImages>;

type Props = Pick<Photos, 'images' | 'setImages' | 'imageLimit' | 'removeImage' | 'retryUpload'> & {
  /** The scroll view that contains the grid. */
  scroll: AnimatedRef<Animated.ScrollView>;
  /**
   * Within reach only while there is room: with a limit of 30, the button shows at 29 images and
   * gives way to the note at 30. Uploading and failed images are in the list too, so they count.
   */
  onAdd(): void;
};

export function PhotoGrid({ images, setImages, imageLimit, removeImage, retryUpload, scroll, onAdd }: Props) {
  // Worked out again when the window changes size. With a width of 335 and a `GAP` of 10, a tile
  // is floor(324 / 2) = 162 wide and 107 high.
  const { width, tile } = getPhotoGridLayout(useWindowDimensions().width);

  return (
    <View style={styles.body}>
      <SortablePhotos
        images={images}
        setImages={setImages}
        width={width}
        gap={GAP}
        scroll={scroll}
        drawTile={(photo) => (
          <PhotoTile
            {...photo}
            size={tile}
            onRemove={() => removeImage(photo.position)}
            onRetry={() => retryUpload(photo.position)}
          />
        )}
      />
      <Typography size="sm" color="secondary" style={styles.words}>
        Press and hold on an image to reorder
      </Typography>
      {images.length < imageLimit ? (
        <Button preset="linkInline" text="+ Add more photos" onPress={onAdd} />
      ) : (
        <Typography size="sm" weight="semibold" style={styles.words}>
          {`Only allowed ${imageLimit} photos at a time.\nRemove a photo to add any more.`}
        </Typography>
      )}
    </View>
  );
}

type PhotoTileProps = SortableTile & {
  size: { width: number; height: number };
  /**
   * The grid binds both callbacks to `photo.position`, so the tile passes no index back.
   */
  onRemove(): void;
  onRetry(): void;
};

/**
 * Has no entry for `Existing`, so that status must be ruled out before a lookup.
 */
const BANDS = { [ImageStatus.Uploading]: 'Uploading...', [ImageStatus.Failed]: 'Upload failed.' };

/**
 * An uploading photo has no buttons. A failed one has retry on the left and remove on the right,
 * while an existing one has remove on the left. The move props sit on the remove button, so they
 * are absent during an upload.
 */
function PhotoTile({ image, position, isCover, size, onRemove, onRetry, onMove }: PhotoTileProps) {
  const { status } = image;
  // The status outranks the cover: a first photo that is still on its way says "Uploading...". An
  // existing photo that is not the cover gives `false`, which draws no band.
  const band = status === ImageStatus.Existing ? isCover && 'Cover photo' : BANDS[status];
  // Positions start at 0 but are read out from 1, so position 0 becomes "Remove photo 1".
  const name = `photo ${position + 1}`;

  return (
    <View style={[styles.tile, size]}>
      <ResponsiveImage source={shownUriOf(image)} containerStyle={StyleSheet.absoluteFill} />
      {status !== ImageStatus.Existing && <View style={styles.veil} />}
      {status === ImageStatus.Uploading && (
        <View style={styles.wait}>
          <DotsLoader size={8} dotColor={colors.white} />
        </View>
      )}
      {!!band && (
        <View style={[styles.band, status === ImageStatus.Failed && styles.failure]}>
          <Typography size="xs" weight="semibold" color="white">
            {band}
          </Typography>
        </View>
      )}
      {status === ImageStatus.Failed && (
        <Button
          preset="smallFab"
          accessibilityLabel={`Upload ${name} again`}
          onPress={onRetry}
          style={styles.first}
        >
          <StrokeGlyphIcon name="rotate-cw" size={16} color={colors['text-primary']} />
        </Button>
      )}
      {status !== ImageStatus.Uploading && (
        <Button
          preset="smallFab"
          accessibilityLabel={`Remove ${name}`}
          {...getMoveProps(onMove)}
          onPress={onRemove}
          style={status === ImageStatus.Failed ? styles.second : styles.first}
        >
          <OutlineGlyphIcon name="close" size={16} color={colors['text-primary']} />
        </Button>
      )}
    </View>
  );
}

const INSET = presets[2];

/**
 * The `B3` in `band` is appended as an alpha byte, 179 of 255 or about 70%, so `accent-900` has to
 * be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  words: { textAlign: 'center' },
  tile: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors['accent-50'] },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors['blackAlpha-30'] },
  wait: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingVertical: presets[1],
    backgroundColor: `${colors['accent-900']}B3`,
  },
  failure: { backgroundColor: colors['background-danger'] },
  first: { position: 'absolute', top: INSET, left: INSET },
  second: { position: 'absolute', top: INSET, right: INSET },
});
