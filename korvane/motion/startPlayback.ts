import type { VideoPlayer, VideoView } from 'expo-video';

/**
 * The player's own `play` leaves a browser's refusal unhandled. A start that is barred or overtaken by a pause
 * just stays paused, and a broken source is reported through the player's status.
 */
export function startPlayback(_player: VideoPlayer, view: VideoView | null) {
  const video: HTMLVideoElement | undefined = view?.nativeRef.current;
  video?.play().catch(() => {});
}
