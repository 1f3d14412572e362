/*
 * Draws one photo tile, in a form chosen by `image.status`. An upload under way returns early with
 * a loader, and leaves out the picture, the badges and the action. Otherwise the picture fills the
 * tile with a bar over it, and a failed photo also gets a veil with a button that calls `onRetry`.
 * The tile keeps no state of its own: size, status and retry come from its parent.
 */
import { colors, presets, radius, Touchable, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { ImageStatus, type ListingImageItem, shownUriOf } from './listingImages';

type Props = {
  image: ListingImageItem;
  /**
   * The picture is laid out absolutely and lends the tile no height, so without this the tile
   * would be only as high as its bar.
   */
  size: { width: number; height: number };
  onRetry(): void;
  /** These two lie over the photo, at its upper corners. Not while it is being uploaded. */
  badges: ReactNode;
  /** A button of 48 points. */
  action: ReactNode;
};

/** A photo in a gallery that its host puts in order: on the server, on its way there, or failed. */
export function GalleryPhoto({ image, size, onRetry, badges, action }: Props) {
  if (image.status === ImageStatus.Uploading) {
    return (
      <View style={[styles.tile, styles.waiting, size]}>
        <DotsLoader size={8} />
        <Typography size="xs" weight="medium" color="text-accent">
          Uploading
        </Typography>
      </View>
    );
  }

  // Later siblings lie over earlier ones, so the bar comes last: its badges and action stay in
  // reach above the veil of a failed photo.
  return (
    <View style={[styles.tile, size]}>
      <ResponsiveImage source={shownUriOf(image)} containerStyle={StyleSheet.absoluteFill} />
      {image.status === ImageStatus.Failed && (
        <View style={styles.failure}>
          <View style={[StyleSheet.absoluteFill, styles.veil]} />
          <Touchable aria-label="Upload again" onPress={onRetry} style={styles.retry}>
            <LagunexSvg icon="Refresh" width={26} height={26} color={colors.white} />
            <Typography size="xs" weight="semibold" color="white">
              Try again
            </Typography>
          </Touchable>
        </View>
      )}
      <View style={styles.bar}>
        <View style={styles.badges}>{badges}</View>
        {action}
      </View>
    </View>
  );
}

/**
 * The veil is a view of its own because opacity also fades children: on `failure` it would dim the
 * icon and the words as well.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: radius.md, overflow: 'hidden', backgroundColor: colors['accent-50'] },
  waiting: { alignItems: 'center', justifyContent: 'center', gap: presets[2] },
  failure: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: colors['dark-gray'], opacity: 0.5 },
  retry: { alignItems: 'center', gap: presets[1], padding: presets[2] },
  bar: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  badges: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 6,
    paddingTop: 11,
    paddingLeft: presets[2],
  },
});
