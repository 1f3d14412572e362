import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { pusherConnection } from './pusherConnection';

/**
 * Lets a screen fetch what it missed: after each reconnection, at each focus but the first, and when the app comes
 * back to it. A phone stops the app's timers behind others, so a connection lost there looks alive for a while.
 */
export function useRealtimeResync(resync: () => unknown) {
  const latest = useRef(resync);
  useEffect(() => {
    latest.current = resync;
    return pusherConnection.onReconnect(resync);
  }, [resync]);

  const isFirstFocus = useRef(true);
  // The effect also runs whenever its function changes, which would count as a focus.
  const onFocus = useCallback(() => {
    if (!isFirstFocus.current) latest.current();
    isFirstFocus.current = false;
    const listening = AppState.addEventListener('change', (state) => {
      if (state === 'active') latest.current();
    });
    return () => listening.remove();
  }, []);
  useFocusEffect(onFocus);
}
