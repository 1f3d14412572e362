import { colors } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import type { Strip } from './useStrip';
import { useWheelZoom } from './useWheelZoom';
import { useZoom } from './useZoom';
import { ZoomFailure } from './ZoomFailure';
import { ZoomPhoto } from './ZoomPhoto';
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
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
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
  const zoomStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  const page = useRef<View>(null);
  useWheelZoom(page, zoomNow);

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

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, overflow: 'hidden' },
  video: { backgroundColor: colors.transparent },
});
