/*
 * Draws one page of a lightbox: a photo fitted whole into the page, or a video with its poster.
 * The photo goes either through `ResponsiveImage`, which is told the size of the page, or straight
 * from its address into `expo-image`.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { useScreenHeight } from '@/components/sheet/useScreenHeight';
import { VideoPlayer } from './VideoPlayer';

export type LightboxItem = {
  /** For a video, its poster. */
  url: string | null | undefined;
  isVideo?: boolean | null;
  videoUrl?: string | null;
};

type Props = {
  item: LightboxItem;
  number: number;
  /**
   * For a video this one flag turns on both `autoPlay` and the controls, so a page that is swiped
   * away pauses.
   */
  isShowing: boolean;
  isResponsiveImage: boolean;
  width: number;
};

export function LightboxPage({ item, number, isShowing, isResponsiveImage, width }: Props) {
  const height = useScreenHeight();
  // The label takes `number` as it comes, so a caller that counted from 0 would have "Photo 0"
  // read out.
  const label = `Photo ${number}`;

  // This is only an element so far. For a video it is never mounted, so no photo is fetched
  // through it.
  const photo = isResponsiveImage ? (
    <ResponsiveImage
      source={item.url}
      alt={label}
      allowZoom
      resizeMode="contain"
      fit="max"
      width={width}
      height={height}
      transparentBackground
      containerStyle={StyleSheet.absoluteFill}
    />
  ) : (
    <Image
      accessible
      accessibilityLabel={label}
      source={item.url}
      contentFit="contain"
      draggable={false}
      style={StyleSheet.absoluteFill}
    />
  );

  return (
    <View style={[styles.page, { width }]}>
      {item.isVideo ? (
        <VideoPlayer
          videoUri={item.videoUrl}
          posterUri={item.url}
          autoPlay={isShowing}
          controls={isShowing}
        />
      ) : (
        photo
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center' },
});
