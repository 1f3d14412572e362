import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';

const ASK_AGAIN_MS = 30_000;

/**
 * Reloads a reservation whenever somebody comes back to it. No event tells a guest what the host does, so as long as
 * that can be something, the screen asks for it.
 */
export function useUpToDate(refresh: () => unknown, isOpen: boolean) {
  useRealtimeResync(refresh);

  const isFocused = useIsScreenFocused();
  const reload = useEffectEvent(() => {
    if (AppState.currentState !== 'background') refresh();
  });
  useEffect(() => {
    if (!isFocused) return;
    const returning = AppState.addEventListener('change', () => reload());
    const asking = isOpen ? setInterval(() => reload(), ASK_AGAIN_MS) : undefined;
    return () => {
      returning.remove();
      clearInterval(asking);
    };
  }, [isFocused, isOpen]);
}
