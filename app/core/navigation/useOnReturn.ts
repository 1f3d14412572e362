import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { useIsScreenFocused } from './useIsScreenFocused';

/** Calls back whenever its screen comes back to the front, also with the whole app, but not when it first opens. */
export function useOnReturn(callback: () => unknown) {
  const isFocused = useIsScreenFocused();
  const tell = useEffectEvent(() => void callback());
  const wasCovered = useRef(false);

  useEffect(() => {
    if (isFocused && wasCovered.current) tell();
    wasCovered.current = !isFocused;
    if (!isFocused) return;
    const returning = AppState.addEventListener('change', (state) => {
      if (state === 'active') tell();
    });
    return () => returning.remove();
  }, [isFocused]);
}
