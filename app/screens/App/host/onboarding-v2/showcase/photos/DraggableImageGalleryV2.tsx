/*
 * Shows a listing's photos as tiles that can be dragged, with a menu or a score note over one of
 * them. SortablePhotos handles the dragging and calls drawTile, to which this component adds size,
 * score and popup handlers. The open popup is remembered by image id and its position looked up at
 * each render, so it stays with its photo if the order changes. Changes go to the caller through
 * setImages, retry and remove.
 */
import { presets } from 'korvane';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { PhotoResponseStatus } from '@/core/enums/onboarding';
import {
  fromEdgeToEdge,
  GAP,
  getGalleryWidth,
  placeTile,
  sizeTile,
  TILE_HEIGHTS,
} from '@/domain/listing-photos/galleryLayout';
import { isUploading, type ListingImageItem, storedIdOf } from '@/domain/listing-photos/listingImages';
import { moveImage } from '@/domain/listing-photos/moveImage';
import { type PhotoGalleryProps, SortablePhotos } from '@/domain/listing-photos/SortablePhotos';
import type { PhotoScore } from '@/domain/listing-photos/usePhotoScores';
import { ScoreNote, TileMenu } from './GalleryPopup';
import { GalleryTile } from './GalleryTile';

type Props = PhotoGalleryProps & {
  photoScores: PhotoScore[];
  renderFooterView?: ReactNode;
};

/**
 * Tiles and popups have to be measured with the same heights, or a popup would lie beside its
 * tile.
 */
const HEIGHTS = TILE_HEIGHTS.second;

/**
 * One value for both kinds, so a menu and a note can't be open together.
 */
type Popup = { kind: 'menu' | 'note'; imageId: string };

/** A listing's photos, which the host can drag into order. Saving the order is up to the caller. */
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
  // A ref and not state, as it changes with scrolling and nothing drawn depends on it.
  const inSight = useRef({ top: 0, height: 0 });
  const [popup, setPopup] = useState<Popup>();
  const close = () => setPopup(undefined);
  // A second press on the same button closes its popup. Any other press replaces the open one and
  // brings its tile into sight.
  const toggle = (next: Popup) => {
    const isOpen = popup?.kind === next.kind && popup.imageId === next.imageId;
    setPopup(isOpen ? undefined : next);
    if (!isOpen) reveal(images.findIndex(({ id }) => id === next.imageId));
  };

  /** Scrolls to the tile whose popup opens, as the popup lies over its lower half. */
  function reveal(index: number) {
    const { top, height } = placeTile(index, width, HEIGHTS);
    // Aims for the bottom of the tile, but not past its top. With a gap of 10, a tile at 900 that
    // is 200 high and a view of 600, y is 510. From 300 it scrolls there, from 700 it stays, as it
    // only ever scrolls down. A tile 700 high would give 1010, so its top at 900 is used.
    const y = Math.min(top, top + height + GAP - inSight.current.height);
    if (y > inSight.current.top) scroll.current?.scrollTo({ y });
  }

  // Both ids are compared as strings, because a score's id may be a number.
  const scoreOf = (image: ListingImageItem) => photoScores.find(({ id }) => String(id) === storedIdOf(image));
  const position = images.findIndex(({ id }) => id === popup?.imageId);
  // If no popup is open or its photo is gone, the position is -1 and this is undefined, so neither
  // popup is drawn.
  const opened = images[position];
  const note = opened && popup?.kind === 'note' ? scoreOf(opened) : undefined;
  const place = { tile: placeTile(position, width, HEIGHTS), galleryWidth: width, onClose: close };

  function makeCover(id: string) {
    close();
    // Works on the latest list rather than the one of this render, so a change made in between
    // isn't lost. The cover is the photo at index 0.
    setImages((latest) => moveImage(latest, id, 0));
  }

  // Dragging is locked while any photo uploads, and lifting a tile closes the popup. The popups
  // follow the tiles within the same view, so they scroll along and lie on top.
  return (
    <Animated.ScrollView
      ref={scroll}
      showsVerticalScrollIndicator={false}
      style={fromEdgeToEdge.scroll}
      contentContainerStyle={[fromEdgeToEdge.content, styles.content]}
      onLayout={({ nativeEvent }) => {
        inSight.current.height = nativeEvent.layout.height;
      }}
      onScroll={({ nativeEvent }) => {
        inSight.current.top = nativeEvent.contentOffset.y;
      }}
    >
      <View style={{ width }}>
        <SortablePhotos
          images={images}
          setImages={setImages}
          width={width}
          gap={GAP}
          scroll={scroll}
          isLocked={images.some(isUploading)}
          onLift={close}
          drawTile={(tile) => {
            const { image, position } = tile;
            const score = scoreOf(image);
            // Without a description, or with a good score, the tile gets no handler and so opens
            // no note.
            const hasNote = !!score?.scoreDescription && score.scoreStatus !== PhotoResponseStatus.GOOD;
            return (
              <GalleryTile
                {...tile}
                size={sizeTile(position, width, HEIGHTS)}
                score={score}
                isMenuOpen={popup?.kind === 'menu' && popup.imageId === image.id}
                onRetry={() => retry(position)}
                onMenuPress={() => toggle({ kind: 'menu', imageId: image.id })}
                onScorePress={hasNote ? () => toggle({ kind: 'note', imageId: image.id }) : undefined}
              />
            );
          }}
        />
        {opened && popup?.kind === 'menu' && (
          <TileMenu
            {...place}
            onMakeCover={position > 0 ? () => makeCover(opened.id) : undefined}
            onDelete={() => {
              // The position is that of the render in which the menu was drawn, the same that
              // placed it over this photo.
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

const styles = StyleSheet.create({
  // Room for a menu that reaches beyond the last tile.
  content: { gap: GAP, paddingBottom: presets[4] },
});
