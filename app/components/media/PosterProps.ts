/*
 * Holds what the posters take: one works with the `player`, the other with the `view`.
 */
import type { VideoContentFit, VideoPlayer, VideoView } from 'expo-video';
import type { RefObject } from 'react';

export type PosterProps = {
  uri: string;
  contentFit: VideoContentFit;
  controls: boolean;
  player: VideoPlayer;
  view: RefObject<VideoView | null>;
};
