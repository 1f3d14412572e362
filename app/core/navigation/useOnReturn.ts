import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsScreenFocused } from './useIsScreenFocused';

/** Calls back whenever its screen comes back to the front, but not when it first opens. */
export function useOnReturn(callback: () => unknown) {
  const isFocused = useIsScreenFocused();
  const tell = useEffectEvent(() => void callback());
  const wasCovered = useRef(false);

  useEffect(() => {
    if (isFocused && wasCovered.current) tell();
    wasCovered.current = !isFocused;
  }, [isFocused]);
}
