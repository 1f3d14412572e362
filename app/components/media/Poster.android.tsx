/*
 * Covers a video with its poster until the first play, then draws nothing. It follows the player's
 * own event, so a start from elsewhere, such as `autoPlay`, takes the poster away just as a press
 * on it does.
 */
import { useEventListener } from 'expo';
import { Image } from 'expo-image';
import { colors, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VideoThumbnail } from '@/components/image/VideoThumbnail';
import type { PosterProps } from './PosterProps';

/** Lies over the video until it first plays. As that hides the controls, it offers the start itself. */
export function Poster({ uri, contentFit, controls, player }: PosterProps) {
  // The player may be playing already when this mounts, and then no change would tell of it.
  // Pausing never sets this back, so the poster doesn't return.
  const [hasPlayed, setHasPlayed] = useState(player.playing);
  useEventListener(player, 'playingChange', ({ isPlaying }) => isPlaying && setHasPlayed(true));
  if (hasPlayed) return null;

  return (
    <View style={styles.cover}>
      <Image aria-hidden source={uri} contentFit={contentFit} style={StyleSheet.absoluteFill} />
      {controls && (
        <Touchable aria-label="Play video" style={StyleSheet.absoluteFill} onPress={() => player.play()}>
          <VideoThumbnail />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors['blackAlpha-full'] },
});
