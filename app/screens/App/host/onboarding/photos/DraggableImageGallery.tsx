import { presets } from 'korvane';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedRef, useReducedMotion } from 'react-native-reanimated';
import {
  fromEdgeToEdge,
  GAP,
  getGalleryWidth,
  placeTile,
  sizeTile,
  TILE_HEIGHTS,
} from '@/domain/listing-photos/galleryLayout';
import { isExisting, isUploading } from '@/domain/listing-photos/listingImages';
import { type PhotoGalleryProps, SortablePhotos } from '@/domain/listing-photos/SortablePhotos';
import { RemovablePhoto } from './RemovablePhoto';

type Props = PhotoGalleryProps & {
  renderHeaderView?: ReactNode;
};

const HEIGHTS = TILE_HEIGHTS.first;

/** A listing's photos, which the host drags into order. It only changes the list: the owner saves it. */
export function DraggableImageGallery({ images, setImages, retry, remove, renderHeaderView }: Props) {
  const width = getGalleryWidth(useWindowDimensions().width);
  const scroll = useAnimatedRef<Animated.ScrollView>();
  const last = placeTile(images.length - 1, width, HEIGHTS);

  // New photos come last, which may be out of sight of the button that adds them.
  const animated = !useReducedMotion();
  const count = images.length;
  const countShown = useRef(count);
  const hasFormer = images.some(isExisting);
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
      {/* The list itself only grows once it has measured its tiles. */}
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

const styles = StyleSheet.create({
  // Room for the shadow of what stands at the edges.
  content: { gap: presets[3], paddingTop: presets[1], paddingBottom: presets[3] },
});
