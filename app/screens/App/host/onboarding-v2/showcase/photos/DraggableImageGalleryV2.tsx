import { presets } from 'korvane';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { PhotoResponseStatus } from '@/core/enums/onboarding';
import {
  ImageStatus,
  isUploading,
  type ListingImageItem,
  storedIdOf,
} from '@/domain/listing-photos/listingImages';
import type { PhotoScore } from '@/domain/listing-photos/usePhotoScores';
import { haptics } from '@/platform/haptics';
import { ScoreNote, TileMenu } from './GalleryPopup';
import { GalleryTile } from './GalleryTile';
import { GAP, getGalleryWidth, placeTile } from './galleryLayout';
import { moveImage } from './moveImage';

type Props = {
  /** In their order; the first is the cover. */
  images: ListingImageItem[];
  /** Takes a change of the latest list. */
  setImages(update: (images: ListingImageItem[]) => ListingImageItem[]): void;
  /** Like `remove`, takes a position. */
  retry(position: number): void;
  remove(position: number): void;
  photoScores: PhotoScore[];
  renderFooterView?: ReactNode;
};

type Popup = { kind: 'menu' | 'note'; imageId: string };

const FELT = { enableVibrateFallback: false, ignoreAndroidSystemSettings: false };

/** A listing's photos, which the host drags into order. It only changes the list: the owner saves it. */
export function DraggableImageGalleryV2({
  images,
  setImages,
  retry,
  remove,
  photoScores,
  renderFooterView,
}: Props) {
  const width = getGalleryWidth(useWindowDimensions().width);
  const scroll = useAnimatedRef<Animated.ScrollView>();
  const inSight = useRef({ top: 0, height: 0 });
  const [popup, setPopup] = useState<Popup>();
  const close = () => setPopup(undefined);
  const toggle = (next: Popup) => {
    const isOpen = popup?.kind === next.kind && popup.imageId === next.imageId;
    setPopup(isOpen ? undefined : next);
    if (!isOpen) reveal(images.findIndex(({ id }) => id === next.imageId));
  };

  /** A popup lies over its own tile, whose lower half may be out of sight. */
  function reveal(index: number) {
    const { top, height } = placeTile(index, width);
    const y = Math.min(top, top + height + GAP - inSight.current.height);
    if (y > inSight.current.top) scroll.current?.scrollTo({ y });
  }

  const scoreOf = (image: ListingImageItem) => photoScores.find(({ id }) => String(id) === storedIdOf(image));
  // A photo that did not arrive holds no place.
  const cover = images.find(({ status }) => status !== ImageStatus.Failed);
  const position = images.findIndex(({ id }) => id === popup?.imageId);
  const opened = images[position];
  const note = opened && popup?.kind === 'note' ? scoreOf(opened) : undefined;
  const place = { tile: placeTile(position, width), galleryWidth: width, onClose: close };

  const move = (id: string, to: number) => {
    close();
    setImages((latest) => moveImage(latest, id, to));
  };

  return (
    <Animated.ScrollView
      ref={scroll}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      onLayout={({ nativeEvent }) => {
        inSight.current.height = nativeEvent.layout.height;
      }}
      onScroll={({ nativeEvent }) => {
        inSight.current.top = nativeEvent.contentOffset.y;
      }}
    >
      <View style={{ width }}>
        <Sortable.Flex
          flexDirection="row"
          flexWrap="wrap"
          justifyContent="space-between"
          gap={GAP}
          width={width}
          sortEnabled={!images.some(isUploading)}
          dragActivationDelay={500}
          activeItemScale={1.04}
          inactiveItemOpacity={0.7}
          overflow="visible"
          scrollableRef={scroll}
          onDragStart={() => {
            close();
            haptics.trigger('impactLight', FELT);
          }}
          onDragEnd={({ order }) => {
            const ids = order(images.map(({ id }) => id));
            // A photo that has come since keeps its place at the end.
            const rank = ({ id }: ListingImageItem) => (ids.includes(id) ? ids.indexOf(id) : ids.length);
            setImages((latest) => [...latest].sort((one, other) => rank(one) - rank(other)));
          }}
        >
          {images.map((image, index) => {
            const score = scoreOf(image);
            const hasNote = !!score?.scoreDescription && score.scoreStatus !== PhotoResponseStatus.GOOD;
            return (
              <GalleryTile
                key={image.id}
                image={image}
                position={index}
                isCover={image === cover}
                size={sizeOf(index, width)}
                score={score}
                isMenuOpen={popup?.kind === 'menu' && popup.imageId === image.id}
                onRetry={() => retry(index)}
                onMenuPress={() => toggle({ kind: 'menu', imageId: image.id })}
                onScorePress={hasNote ? () => toggle({ kind: 'note', imageId: image.id }) : undefined}
                onMove={(places) => move(image.id, index + places)}
              />
            );
          })}
        </Sortable.Flex>
        {opened && popup?.kind === 'menu' && (
          <TileMenu
            {...place}
            onMakeCover={position > 0 ? () => move(opened.id, 0) : undefined}
            onDelete={() => {
              close();
              remove(position);
            }}
          />
        )}
        {note && <ScoreNote {...place} score={note} />}
      </View>
      {renderFooterView}
    </Animated.ScrollView>
  );
}

function sizeOf(index: number, galleryWidth: number) {
  const { width, height } = placeTile(index, galleryWidth);
  return { width, height };
}

const styles = StyleSheet.create({
  // Room for a menu that hangs over the last tile.
  content: { gap: GAP, paddingBottom: presets[4] },
});
