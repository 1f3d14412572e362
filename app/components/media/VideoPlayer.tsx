/*
 * Plays one video in a box, with a poster and a loader over it where they are wanted.
 * `VideoPlayer` draws the box, and `Playback` inside it owns the player and is built anew for each
 * `videoUri`. Playback follows `autoPlay` and the focus of the screen, while the player's status
 * events drive the loader and `onError`. A parent can also step in through the handle that
 * `incomingRef` receives.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoContentFit, VideoView } from 'expo-video';
import { colors, startPlayback } from 'korvane';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { Poster } from './Poster';

export type VideoPlayerHandle = {
  /** Opens the system's player. A refusal goes to `onError`. */
  enterFullscreen(): void;
  /** Does no harm where it isn't open. */
  exitFullscreen(): void;
  pause(): void;
};

/**
 * `errorString` is optional because a failure may come without a message.
 */
export type VideoError = { error: { errorString?: string } };

type VideoPlayerProps = {
  /** Without one, only the box and the poster show. */
  videoUri: string | null | undefined;
  posterUri?: string | null;
  controls?: boolean;
  /** Plays while this is on and its screen is focused. */
  autoPlay?: boolean;
  /** Fills its parent instead of a 16:9 box. */
  fullscreen?: boolean;
  overrideStyle?: StyleProp<ViewStyle>;
  resizeMode?: keyof typeof CONTENT_FITS;
  showLoader?: boolean;
  incomingRef?: Ref<VideoPlayerHandle>;
  onReadyForDisplay?(): void;
  onFullscreenPlayerDidDismiss?(): void;
  onError?(event: VideoError): void;
};

/**
 * Callers use the names on the left and `expo-video` those on the right; only `stretch` differs.
 * `satisfies` checks the values yet keeps the exact keys, from which the type of `resizeMode` is
 * made.
 */
const CONTENT_FITS = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
} satisfies Record<string, VideoContentFit>;

/**
 * The key turns a new address into a new `Playback`, so the loading state and the poster's memory
 * of a first play start over with it. `overrideStyle` comes last and so wins over the shape of the
 * box.
 */
export function VideoPlayer({ fullscreen = false, overrideStyle, ...playback }: VideoPlayerProps) {
  return (
    <View style={[styles.box, fullscreen ? styles.filling : styles.wide, overrideStyle]}>
      <Playback key={playback.videoUri} {...playback} />
    </View>
  );
}

function Playback({
  videoUri,
  posterUri,
  controls = true,
  autoPlay = false,
  resizeMode = 'contain',
  showLoader = false,
  incomingRef,
  onReadyForDisplay,
  onFullscreenPlayerDidDismiss,
  onError,
}: VideoPlayerProps) {
  const view = useRef<VideoView>(null);
  // An empty address becomes null, so the player knows just one form of having no video.
  const player = useVideoPlayer(videoUri || null, (created) => {
    created.allowsExternalPlayback = false;
  });
  // It starts as true when there is an address, so the loader shows from the first render, before
  // any status event.
  const [isLoading, setLoading] = useState(!!videoUri);
  const isFocused = useIsScreenFocused();
  const contentFit = CONTENT_FITS[resizeMode];

  // In a browser the view keeps the first callbacks that it was given.
  const latest = useRef({ onReadyForDisplay, onFullscreenPlayerDidDismiss });
  // Without a dependency list this runs after each render, so callbacks that the view keeps still
  // reach the present props through `latest`.
  useEffect(() => {
    latest.current = { onReadyForDisplay, onFullscreenPlayerDidDismiss };
  });

  // Both conditions must hold to start; when either one changes to off, the player pauses. On the
  // way back to a screen, a video with `autoPlay` starts again, but one that was started by hand
  // stays paused, because the effect runs once more and takes the second branch.
  useEffect(() => {
    if (autoPlay && isFocused) startPlayback(player, view.current);
    else player.pause();
  }, [player, autoPlay, isFocused]);

  const fail = (errorString?: string) => onError?.({ error: { errorString } });

  // Any status other than `loading` takes the loader away, an error included, so it doesn't keep
  // turning over a failed video.
  useEventListener(player, 'statusChange', ({ status, error }) => {
    setLoading(status === 'loading');
    if (status === 'error') fail(error?.message);
  });

  // The handle is made again at each render, as it has no dependency list, so `fail` calls the
  // current `onError`.
  useImperativeHandle(incomingRef, () => ({
    enterFullscreen: () => view.current?.enterFullscreen().catch((error: Error) => fail(error.message)),
    exitFullscreen: () => view.current?.exitFullscreen().catch(() => {}),
    pause: () => player.pause(),
  }));

  // The order here is the order of the layers: the poster covers the video, and the loader lies
  // over both but lets touches through.
  return (
    <>
      <VideoView
        ref={view}
        player={player}
        nativeControls={controls}
        contentFit={contentFit}
        fullscreenOptions={{ enable: true }}
        surfaceType="textureView"
        playsInline
        style={styles.video}
        onFirstFrameRender={() => latest.current.onReadyForDisplay?.()}
        onFullscreenExit={() => latest.current.onFullscreenPlayerDidDismiss?.()}
      />
      {!!posterUri && (
        <Poster uri={posterUri} contentFit={contentFit} controls={controls} player={player} view={view} />
      )}
      {showLoader && isLoading && (
        <ActivityIndicator
          accessibilityLabel="Loading video"
          size="large"
          color={colors.white}
          style={styles.loader}
        />
      )}
    </>
  );
}

/**
 * `wide` gets its height from its width, so a box 320 wide is 180 high. `filling` has only the
 * room that its parent gives it.
 */
const styles = StyleSheet.create({
  box: { width: '100%', overflow: 'hidden', backgroundColor: colors['blackAlpha-full'] },
  wide: { aspectRatio: 16 / 9 },
  filling: { flex: 1 },
  video: { position: 'absolute', width: '100%', height: '100%', outlineOffset: -2 },
  loader: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
