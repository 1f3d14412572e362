import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';

const ASK_AGAIN_MS = 30_000;

/**
 * Reloads a reservation whenever somebody comes back to it. No event tells a guest of the host's answer, so
 * while one is due the screen asks for it.
 */
export function useUpToDate(refresh: () => unknown, isUndecided: boolean) {
  useRealtimeResync(refresh);

  const isFocused = useIsScreenFocused();
  const reload = useEffectEvent(() => {
    if (AppState.currentState !== 'background') refresh();
  });
  useEffect(() => {
    if (!isFocused) return;
    const returning = AppState.addEventListener('change', () => reload());
    const asking = isUndecided ? setInterval(() => reload(), ASK_AGAIN_MS) : undefined;
    return () => {
      returning.remove();
      clearInterval(asking);
    };
  }, [isFocused, isUndecided]);
}
