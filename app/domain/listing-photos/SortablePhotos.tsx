import type { ReactNode } from 'react';
import { View } from 'react-native';
import type Animated from 'react-native-reanimated';
import type { AnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { haptics } from '@/platform/haptics';
import { findCover, type ListingImageItem, tileKeyOf } from './listingImages';
import { moveImage } from './moveImage';

export type SortableTile = {
  image: ListingImageItem;
  /** The photo's place in the gallery, from 0. */
  position: number;
  isCover: boolean;
  /** For people who can't drag: moves the photo by one place towards the front, or the end. */
  onMove(places: 1 | -1): void;
};

export type PhotoGalleryProps = {
  /** In their order; the first is the cover. */
  images: ListingImageItem[];
  /** Takes a change of the latest list. */
  setImages(update: (images: ListingImageItem[]) => ListingImageItem[]): void;
  /** Like `remove`, takes a position. */
  retry(position: number): void;
  remove(position: number): void;
};

type Props = Pick<PhotoGalleryProps, 'images' | 'setImages'> & {
  width: number;
  gap: number;
  /** What they lie in. It scrolls while a photo is held near its edge. */
  scroll: AnimatedRef<Animated.ScrollView>;
  isLocked?: boolean;
  /** Called before a photo leaves its place. */
  onLift?(): void;
  drawTile(tile: SortableTile): ReactNode;
};

const FELT = { enableVibrateFallback: false, ignoreAndroidSystemSettings: false };

/** Photos that the host holds and drags to another place. It only changes the list: the owner saves it. */
export function SortablePhotos({
  images,
  setImages,
  width,
  gap,
  scroll,
  isLocked = false,
  onLift,
  drawTile,
}: Props) {
  const cover = findCover(images);

  return (
    <Sortable.Flex
      flexDirection="row"
      flexWrap="wrap"
      justifyContent="space-between"
      gap={gap}
      width={width}
      sortEnabled={!isLocked}
      dragActivationDelay={500}
      activeItemScale={1.04}
      inactiveItemOpacity={0.7}
      overflow="visible"
      scrollableRef={scroll}
      onDragStart={() => {
        onLift?.();
        haptics.trigger('impactLight', FELT);
      }}
      onDragEnd={({ order }) => {
        const keys = order(images.map(tileKeyOf));
        // A photo that has come since keeps its place at the end.
        const rank = (image: ListingImageItem) => {
          const place = keys.indexOf(tileKeyOf(image));
          return place < 0 ? keys.length : place;
        };
        setImages((latest) => [...latest].sort((one, other) => rank(one) - rank(other)));
      }}
    >
      {images.map((image, position) => (
        <View key={tileKeyOf(image)}>
          {drawTile({
            image,
            position,
            isCover: image === cover,
            onMove(places) {
              onLift?.();
              setImages((latest) => moveImage(latest, image.id, position + places));
            },
          })}
        </View>
      ))}
    </Sortable.Flex>
  );
}
