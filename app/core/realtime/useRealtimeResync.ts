import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { pusherConnection } from './pusherConnection';

/** Lets a screen fetch what it missed: after each reconnection, and at each focus but the first. */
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
  }, []);
  useFocusEffect(onFocus);
}
