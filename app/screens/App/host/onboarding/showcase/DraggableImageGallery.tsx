/*
 * Draws a listing's photos in a scroll view where the host can reorder, retry and remove them. The
 * images belong to the caller: a new order goes back through setImages, and the buttons on a tile
 * call retry or remove with its position. SortablePhotos hands each tile to drawTile, which draws
 * a RemovablePhoto in the size of its place. The scroll view's ref is shared with the list, and
 * also serves to bring added photos into view.
 */
import { colors, presets, radius, shadows, Touchable, Typography } from 'korvane';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedRef, useReducedMotion } from 'react-native-reanimated';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { GalleryPhoto } from '@/domain/listing-photos/GalleryPhoto';
import {
  fromEdgeToEdge,
  GAP,
  getGalleryWidth,
  placeTile,
  sizeTile,
  TILE_HEIGHTS,
} from '@/domain/listing-photos/galleryLayout';
import { getMoveProps } from '@/domain/listing-photos/getMoveProps';
import { isExisting, isUploading } from '@/domain/listing-photos/listingImages';
import {
  type PhotoGalleryProps,
  SortablePhotos,
  type SortableTile,
} from '@/domain/listing-photos/SortablePhotos';

type Props = PhotoGalleryProps & {
  renderHeaderView?: ReactNode;
};

/**
 * Both placeTile and sizeTile must get the same heights, or the room kept for the tiles would not
 * fit what is drawn.
 */
const HEIGHTS = TILE_HEIGHTS.first;

/** A listing's photos, which the host can drag into order. Saving the order is up to the caller. */
export function DraggableImageGallery({ images, setImages, retry, remove, renderHeaderView }: Props) {
  const width = getGalleryWidth(useWindowDimensions().width);
  const scroll = useAnimatedRef<Animated.ScrollView>();
  // Its top plus its height is where the gallery ends. With three photos that is the tile at
  // position 2.
  const last = placeTile(images.length - 1, width, HEIGHTS);

  // Scrolls to new photos, which are added at the end.
  const animated = !useReducedMotion();
  const count = images.length;
  // Starts at the first count, so a gallery that opens with photos does not scroll by itself.
  const countShown = useRef(count);
  const hasFormer = images.some(isExisting);
  // Going from 3 photos to 5 scrolls to the end. A removal down to 4 doesn't, but it is still
  // noted, so the next photo scrolls again. The count is noted after the comparison, else the two
  // would always be equal.
  useEffect(() => {
    if (count > countShown.current && hasFormer) scroll.current?.scrollToEnd({ animated });
    countShown.current = count;
  }, [count, hasFormer, animated, scroll]);

  return (
    <Animated.ScrollView
      ref={scroll}
      showsVerticalScrollIndicator={false}
      style={fromEdgeToEdge.scroll}
      contentContainerStyle={[fromEdgeToEdge.content, styles.content]}
    >
      {renderHeaderView}
      {/* The sortable list has no height until its tiles are measured. */}
      <View style={{ width, minHeight: last.top + last.height }}>
        <SortablePhotos
          images={images}
          setImages={setImages}
          width={width}
          gap={GAP}
          scroll={scroll}
          isLocked={images.some(isUploading)}
          drawTile={(tile) => (
            <RemovablePhoto
              {...tile}
              size={sizeTile(tile.position, width, HEIGHTS)}
              onRetry={() => retry(tile.position)}
              onRemove={() => remove(tile.position)}
            />
          )}
        />
      </View>
    </Animated.ScrollView>
  );
}

type RemovablePhotoProps = SortableTile & {
  size: { width: number; height: number };
  onRetry(): void;
  onRemove(): void;
};

/**
 * The label counts from one, the position from zero. Moving a photo is offered on the remove
 * button too, through the props made from onMove, for those who can't drag.
 */
const RemovablePhoto = ({
  image,
  position,
  isCover,
  size,
  onRetry,
  onRemove,
  onMove,
}: RemovablePhotoProps) => (
  <GalleryPhoto
    image={image}
    size={size}
    onRetry={onRetry}
    badges={
      isCover && (
        <View style={styles.cover}>
          <Typography size="xs" weight="bold" color="white">
            Cover photo
          </Typography>
        </View>
      )
    }
    action={
      <Touchable
        aria-label={`Remove photo ${position + 1}`}
        {...getMoveProps(onMove)}
        onPress={onRemove}
        style={styles.remove}
      >
        <View style={styles.bin}>
          <LagunexSvg icon="TrashCan" width={20} height={20} color={colors['dark-gray']} />
        </View>
      </Touchable>
    }
  />
);

/**
 * Width and height share this number, which keeps the button square inside its fixed touch area.
 */
const BIN = moderateScale(32);

const styles = StyleSheet.create({
  // Room for shadows at the edges.
  content: { gap: presets[3], paddingTop: presets[1], paddingBottom: presets[3] },
  cover: {
    minHeight: 26,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  remove: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  bin: {
    width: BIN,
    height: BIN,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});
