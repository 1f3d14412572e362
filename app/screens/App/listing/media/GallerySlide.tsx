/*
 * Renders one gallery page as a pressable picture that fills the given size. An item with a
 * playback URL is shown as a video thumbnail, and the press is left to the caller.
 */
import { Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { ResponsiveImage } from '@/components';
import type { MediaItem } from '@/domain/listings/getSearchListingImageAndVideos';

type Props = {
  item: MediaItem;
  label: string;
  size: { width: number; height: number };
  onPress(): void;
};

export function GallerySlide({ item, label, size, onPress }: Props) {
  return (
    <Touchable aria-label={label} pressedOpacity={1} style={size} onPress={onPress}>
      <ResponsiveImage
        source={item.url}
        width={Math.round(size.width)}
        isVideoThumbnail={!!item.playbackUrl}
        containerStyle={StyleSheet.absoluteFill}
      />
    </Touchable>
  );
}
