import { presets, Typography } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type Animated from 'react-native-reanimated';
import type { AnimatedRef } from 'react-native-reanimated';
import { Button } from '@/components/button/Button';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SortablePhotos } from '@/domain/listing-photos/SortablePhotos';
import type { useListingImages } from '@/domain/listing-photos/useListingImages';
import { PhotoTile } from './PhotoTile';
import { GAP, getPhotoGridLayout } from './photoGridLayout';

type Photos = ReturnType<typeof useListingImages>;

type Props = Pick<Photos, 'images' | 'setImages' | 'imageLimit' | 'removeImage' | 'retryUpload'> & {
  /** The grid lies in it. */
  scroll: AnimatedRef<Animated.ScrollView>;
  onAdd(): void;
};

export function PhotoGrid({ images, setImages, imageLimit, removeImage, retryUpload, scroll, onAdd }: Props) {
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

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  words: { textAlign: 'center' },
});
