import type { ViewProps } from 'react-native';

/** A touch ends on the view where it began, wherever the finger has gone. */
export function watchHold(onHold: () => void, onRelease: () => void): ViewProps {
  return { onTouchStart: onHold, onTouchEnd: onRelease, onTouchCancel: onRelease };
}
