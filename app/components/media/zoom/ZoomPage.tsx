/*
 * Draws one page of the viewer: a video player, or a photo that zooms and moves, with a message
 * and a retry button on top when loading fails. The photo reports its shape once loaded, and the
 * size it then has in the room sets the limits for useZoom. That hook gives back one gesture for
 * the whole page and shared values that transform the photo alone. A retry raises the attempt
 * number, which is also the key, so the player or photo mounts afresh.
 */
import { Image, type ImageLoadEventData } from 'expo-image';
import { Button, colors, presets, Text } from 'korvane';
import { type ComponentProps, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import type { Strip } from './useStrip';
import { useWheelZoom } from './useWheelZoom';
import { useZoom } from './useZoom';
import { fitInto, type Size } from './zoomRules';

export type LightboxItem = {
  /** For a video, its poster. */
  url: string | null | undefined;
  /**
   * Missing or null counts as a photo.
   */
  isVideo?: boolean | null;
  videoUrl?: string | null;
};

/** Left free above a video for the viewer's bar, and below it to keep it in the middle. */
const BAR = 56;
/**
 * Added to the margin below a video, this is the height in which drags are left to its controls.
 */
const VIDEO_CONTROLS = 88;

type Props = {
  item: LightboxItem;
  index: number;
  /**
   * True just for the page in view while the viewer is open. It starts the video, and turning
   * false sends the zoom back to rest.
   */
  isShowing: boolean;
  isResponsiveImage: boolean;
  /**
   * The size of one page, without the gap to the next; strip.pitch includes that gap.
   */
  room: Size;
  strip: Strip;
  onTurn(page: number): void;
  onDrop(): void;
};

export function ZoomPage({ item, index, isShowing, isResponsiveImage, room, strip, onTurn, onDrop }: Props) {
  const insets = useSafeAreaInsets();
  // The larger inset counts on both sides, or the video would sit off the middle: insets of 47 and
  // 34 give 56 + 47 = 103 above and below.
  const edge = BAR + Math.max(insets.top, insets.bottom);
  // Stays undefined until a photo has loaded, and for a video; fitInto then takes the room's own
  // shape.
  const [aspectRatio, setAspectRatio] = useState<number>();
  const [attempt, setAttempt] = useState(1);
  // Starts unequal to attempt, so no failure shows at first. An error in attempt 1 makes both 1
  // and brings up the message; a retry makes attempt 2 and hides it again.
  const [failedAttempt, setFailedAttempt] = useState(0);
  // The number is the one from the render that made this handler, so a late error from a replaced
  // player cannot mark the new attempt as failed.
  const handleError = () => setFailedAttempt(attempt);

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
  // The moves come before the scale, so x and y remain points on the screen. The other way round,
  // a move of 10 at scale 3 would cover 30.
  const zoomStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  const page = useRef<View>(null);
  useWheelZoom(page, zoomNow);

  // The detector sits on the page, which is not scaled itself, so touch positions are measured
  // from the page's corner whatever the zoom.
  return (
    <GestureDetector gesture={gesture}>
      <View ref={page} style={[styles.page, room, { left: index * strip.pitch }]}>
        {item.isVideo ? (
          <VideoPlayer
            key={attempt}
            videoUri={item.videoUrl}
            posterUri={item.url}
            autoPlay={isShowing}
            controls={isShowing}
            fullscreen
            overrideStyle={[styles.video, { marginVertical: edge }]}
            onError={handleError}
          />
        ) : (
          <ZoomPhoto
            key={attempt}
            url={item.url}
            index={index}
            isResponsiveImage={isResponsiveImage}
            room={room}
            style={zoomStyle}
            onTurn={onTurn}
            onShape={setAspectRatio}
            onError={handleError}
          />
        )}
        {isShowing && failedAttempt === attempt && (
          <ZoomFailure isVideo={!!item.isVideo} onRetry={() => setAttempt(attempt + 1)} />
        )}
      </View>
    </GestureDetector>
  );
}

/** How many times its size at rest a photo is loaded in, so that it stays sharp when zoomed. */
const SHARPNESS = 2;

/**
 * The handler tests for 'next' alone and takes any other name as a step back.
 */
const TURNS = [
  { name: 'next', label: 'Next' },
  { name: 'previous', label: 'Previous' },
];

type ZoomPhotoProps = {
  url: string | null | undefined;
  index: number;
  isResponsiveImage: boolean;
  room: Size;
  /** Zooms and moves the photo. */
  style: ComponentProps<typeof Animated.View>['style'];
  onTurn(page: number): void;
  onShape(aspectRatio: number | undefined): void;
  onError(): void;
};

function ZoomPhoto({ url, index, isResponsiveImage, room, style, onTurn, onShape, onError }: ZoomPhotoProps) {
  const [isLoading, setLoading] = useState(true);

  const photoProps = {
    source: url,
    // The box around the photo carries its name.
    alt: '',
    // A size of 0 by 0 gives NaN, which becomes undefined, so that no useless ratio reaches the
    // fitting.
    onLoad: ({ source }: ImageLoadEventData) => onShape(source.width / source.height || undefined),
    // expo-image calls this after a failure too, so the spinner does not go on turning beneath the
    // message.
    onLoadEnd: () => setLoading(false),
    onError,
    // A photo decoded at the size of its box would blur when zoomed.
    allowDownscaling: false,
  };

  // The actions may ask for a page before the first or after the last; the pager's turn ignores
  // those.
  return (
    <>
      {isLoading && <ActivityIndicator aria-hidden color={colors.white} style={StyleSheet.absoluteFill} />}
      <Animated.View
        accessible
        role="img"
        aria-label={`Photo ${index + 1}`}
        accessibilityActions={TURNS}
        onAccessibilityAction={({ nativeEvent }) =>
          onTurn(index + (nativeEvent.actionName === 'next' ? 1 : -1))
        }
        style={[StyleSheet.absoluteFill, style]}
      >
        {isResponsiveImage ? (
          <ResponsiveImage
            {...photoProps}
            resizeMode="contain"
            fit="max"
            width={SHARPNESS * room.width}
            height={SHARPNESS * room.height}
            transparentBackground
            containerStyle={StyleSheet.absoluteFill}
          />
        ) : (
          <Image {...photoProps} contentFit="contain" draggable={false} style={StyleSheet.absoluteFill} />
        )}
      </Animated.View>
    </>
  );
}

type ZoomFailureProps = { isVideo: boolean; onRetry(): void };

/** Lies over a page whose photo or video did not arrive. */
function ZoomFailure({ isVideo, onRetry }: ZoomFailureProps) {
  return (
    <View style={styles.failure}>
      <Text role="alert" color="white" weight="semibold">
        We couldn't load this {isVideo ? 'video' : 'photo'}.
      </Text>
      <Button buttonStyle="capsule" onPress={onRetry}>
        Try again
      </Button>
    </View>
  );
}

/**
 * The page clips its photo, which would otherwise spread over the neighbours when zoomed. The
 * failure layer lets touches beside its button through.
 */
const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, overflow: 'hidden' },
  video: { backgroundColor: colors.transparent },
  failure: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    padding: presets[5],
    // A poster may be as white as the words.
    backgroundColor: `${colors['blackAlpha-full']}66`,
    pointerEvents: 'box-none',
  },
});
