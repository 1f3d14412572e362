import { useEffect, useRef } from 'react';
import type { FilmProps } from './FilmProps';
import welcome from './welcome.mov';

/** The browser's own player: the video library would join the first script. */
export function Film({ paused, onReady }: FilmProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (paused) video.current?.pause();
    // A browser may refuse to play, to save power for example. The picture then stands still.
    else video.current?.play().catch(() => {});
  }, [paused]);

  return (
    <video
      ref={video}
      src={String(welcome)}
      loop
      muted
      playsInline
      disablePictureInPicture
      disableRemotePlayback
      onLoadedData={onReady}
      style={{ width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
