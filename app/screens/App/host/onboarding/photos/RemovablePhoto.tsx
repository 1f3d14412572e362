/*
 * Draws one tile of a sortable gallery: the photo in the size it is given, a badge if it is the
 * cover, and a button that removes it. The tile keeps no state. Its data and onMove have the shape
 * that the sortable list hands out, while the size and the two callbacks come from whoever draws
 * the tile.
 */
import { colors, radius, shadows, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { GalleryPhoto } from '@/domain/listing-photos/GalleryPhoto';
import { getMoveProps } from '@/domain/listing-photos/getMoveProps';
import type { SortableTile } from '@/domain/listing-photos/SortablePhotos';

type Props = SortableTile & {
  size: { width: number; height: number };
  onRetry(): void;
  onRemove(): void;
};

/**
 * Positions count from zero and labels from one, so the tile at position 2 reads “Remove photo 3”.
 * The props made from onMove sit on this same button, and onPress comes after them so that a press
 * still removes.
 */
export const RemovablePhoto = ({ image, position, isCover, size, onRetry, onRemove, onMove }: Props) => (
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
 * One number for both sides keeps the button square.
 */
const BIN = moderateScale(32);

const styles = StyleSheet.create({
  cover: {
    minHeight: 26,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  // A fingertip wide, around a smaller button.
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
