import { Image, type ImageLoadEventData } from 'expo-image';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { palette } from '@/components/theme/palette';
import type { Strip } from './useStrip';
import { useWheelZoom } from './useWheelZoom';
import { useZoom } from './useZoom';
import { ZoomFailure } from './ZoomFailure';
import { fitInto, type Size } from './zoomRules';

export type LightboxItem = {
  /** For a video, its poster. */
  url: string | null | undefined;
  isVideo?: boolean | null;
  videoUrl?: string | null;
};

/** Above and below a video, for the bar of the viewer and to keep it in the middle. */
const BAR = 56;
const VIDEO_CONTROLS = 88;
/** Times the size at rest, so that a zoomed photo stays sharp. */
const RENDITION = 2;

const TURNS = [
  { name: 'next', label: 'Next' },
  { name: 'previous', label: 'Previous' },
];

type Props = {
  item: LightboxItem;
  index: number;
  isShowing: boolean;
  isResponsiveImage: boolean;
  room: Size;
  strip: Strip;
  onTurn(page: number): void;
  onDrop(): void;
};

export function ZoomPage({ item, index, isShowing, isResponsiveImage, room, strip, onTurn, onDrop }: Props) {
  const insets = useSafeAreaInsets();
  const edge = BAR + Math.max(insets.top, insets.bottom);
  const [aspectRatio, setAspectRatio] = useState<number>();
  const [isLoading, setLoading] = useState(!item.isVideo);
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  function retry() {
    setLoading(!item.isVideo);
    setFailed(false);
    setAttempt(attempt + 1);
  }

  const { gesture, scale, x, y, zoomNow } = useZoom({
    index,
    isShowing,
    canZoom: !item.isVideo,
    picture: fitInto(room, aspectRatio),
    room,
    keptFoot: item.isVideo ? edge + VIDEO_CONTROLS : 0,
    strip,
    onTurn,
    onDrop,
  });
  const zoomStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  const page = useRef<View>(null);
  useWheelZoom(page, zoomNow);

  const photoProps = {
    // The page around it has the name.
    alt: '',
    onLoad: ({ source }: ImageLoadEventData) => setAspectRatio(source.width / source.height || undefined),
    onLoadEnd: () => setLoading(false),
    onError: () => setFailed(true),
    // It would be decoded at the size of its box, and blur when zoomed.
    allowDownscaling: false,
  };
  const photo = isResponsiveImage ? (
    <ResponsiveImage
      key={attempt}
      {...photoProps}
      source={item.url}
      resizeMode="contain"
      fit="max"
      width={RENDITION * room.width}
      height={RENDITION * room.height}
      transparentBackground
      containerStyle={StyleSheet.absoluteFill}
    />
  ) : (
    <Image
      key={attempt}
      {...photoProps}
      source={item.url}
      contentFit="contain"
      draggable={false}
      style={StyleSheet.absoluteFill}
    />
  );

  return (
    <GestureDetector gesture={gesture}>
      <View ref={page} style={[styles.page, room, { left: index * strip.pitch }]}>
        {item.isVideo ? (
          <VideoPlayer
            key={attempt}
            onError={() => setFailed(true)}
            videoUri={item.videoUrl}
            posterUri={item.url}
            autoPlay={isShowing}
            controls={isShowing}
            fullscreen
            overrideStyle={[styles.video, { marginVertical: edge }]}
          />
        ) : (
          <>
            {isLoading && (
              <ActivityIndicator aria-hidden color={palette.white} style={StyleSheet.absoluteFill} />
            )}
            <Animated.View
              accessible
              role="img"
              aria-label={`Photo ${index + 1}`}
              accessibilityActions={TURNS}
              onAccessibilityAction={({ nativeEvent }) =>
                onTurn(index + (nativeEvent.actionName === 'next' ? 1 : -1))
              }
              style={[StyleSheet.absoluteFill, zoomStyle]}
            >
              {photo}
            </Animated.View>
          </>
        )}
        {hasFailed && isShowing && <ZoomFailure isVideo={!!item.isVideo} onRetry={retry} />}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, overflow: 'hidden' },
  video: { backgroundColor: palette.transparent },
});
