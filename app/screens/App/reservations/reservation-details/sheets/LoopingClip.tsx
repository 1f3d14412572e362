/*
 * Plays a remote video, picked by name, muted and in a loop over a gradient that shows until a
 * frame covers it. The hook sets the player up once created; an effect then starts it through the
 * view's ref, unless reduced motion is on.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { colors, LinearGradient, startPlayback, useReducedMotion } from 'korvane';
import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { config } from '@/core/config';

type Props = { name: string; style?: StyleProp<ViewStyle> };

/** A short silent film that goes round and round. Where there is none, its frame stays a patch of water. */
export function LoopingClip({ name, style }: Props) {
  const view = useRef<VideoView>(null);
  const isResting = useReducedMotion();
  const player = useVideoPlayer(`${config.LAGUNEX_STATIC_BASE_URL}check-in/${name}.mp4`, (created) => {
    created.loop = true;
    created.muted = true;
    // Sound from other apps goes on beside the clip.
    created.audioMixingMode = 'mixWithOthers';
  });

  // Starting waits for an effect because the ref is null until the VideoView has mounted.
  useEffect(() => {
    if (!isResting) startPlayback(player, view.current);
  }, [player, isResting]);

  return (
    <LinearGradient colors={[colors['accent-400'], colors['accent-500']]} style={[styles.frame, style]}>
      <VideoView
        ref={view}
        player={player}
        nativeControls={false}
        contentFit="cover"
        surfaceType="textureView"
        playsInline
        style={styles.film}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  frame: { width: 114, height: 155, borderRadius: 16, overflow: 'hidden' },
  film: { width: '100%', height: '100%' },
});
