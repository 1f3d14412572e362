import { useEffect } from 'react';
import type { PosterProps } from './PosterProps';

/** A browser's video shows a poster by itself, under its controls. */
export function Poster({ uri, view }: PosterProps) {
  useEffect(() => {
    const video: HTMLVideoElement | undefined = view.current?.nativeRef.current;
    video?.setAttribute('poster', uri);
    return () => video?.removeAttribute('poster');
  }, [uri, view]);

  return null;
}
