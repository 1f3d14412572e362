/*
 * Creates a player for the source, starts it once mounted and shows a spinner over the view while
 * it loads. It doesn't remove itself: the end and an error both go to onPlaybackFinished, and the
 * player is released when the caller unmounts the component.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { startPlayback } from '../motion/startPlayback';
import { colors } from '../tokens/colors';

type Props = {
  source: { uri: string };
  /** Called at the end, and for a video that cannot be played. */
  onPlaybackFinished(): void;
};

/** Plays at once, over whatever it lies on until its first frame is there. */
export function MarketingExpertVideoPlayback({ source, onPlaybackFinished }: Props) {
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(source.uri);
  const [isLoading, setLoading] = useState(true);

  // Runs after the commit, when the ref is filled, and again only for a new player. What
  // startPlayback returns becomes the effect's cleanup.
  useEffect(() => startPlayback(player, view.current), [player]);

  useEventListener(player, 'playToEnd', onPlaybackFinished);
  useEventListener(player, 'statusChange', ({ status }) => {
    // Any status but 'loading' takes the spinner away, an error too.
    setLoading(status === 'loading');
    if (status === 'error') onPlaybackFinished();
  });

  return (
    <>
      <VideoView
        ref={view}
        player={player}
        nativeControls={false}
        contentFit="cover"
        surfaceType="textureView"
        playsInline
        style={styles.video}
      />
      {isLoading && (
        <ActivityIndicator accessibilityLabel="Loading video" color={colors.white} style={styles.video} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  video: { position: 'absolute', width: '100%', height: '100%' },
});
