import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { FilmProps } from './FilmProps';
import welcome from './welcome.mov';

export function Film({ paused, onReady }: FilmProps) {
  const player = useVideoPlayer(welcome, (created) => {
    created.loop = true;
    created.muted = true;
    // Only a backdrop: the person's music plays on, and the screen may go to sleep.
    created.audioMixingMode = 'mixWithOthers';
    created.keepScreenOnWhilePlaying = false;
  });

  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      // The default surface can neither fade nor let the still show through.
      surfaceType="textureView"
      onFirstFrameRender={onReady}
      style={StyleSheet.absoluteFill}
    />
  );
}
