import type { ViewProps } from 'react-native';

/** A mouse may be let go anywhere, so the release is awaited on the whole page. */
export function watchHold(onHold: () => void, onRelease: () => void): ViewProps {
  return {
    onPointerDown() {
      const listening = new AbortController();
      const release = () => {
        listening.abort();
        onRelease();
      };
      document.addEventListener('pointerup', release, { signal: listening.signal });
      document.addEventListener('pointercancel', release, { signal: listening.signal });
      onHold();
    },
  };
}
