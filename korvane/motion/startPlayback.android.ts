/*
 * Starts playback through the player itself; the view is not used and may be null.
 */
import type { VideoPlayer, VideoView } from 'expo-video';

export function startPlayback(player: VideoPlayer, _view: VideoView | null) {
  player.play();
}
