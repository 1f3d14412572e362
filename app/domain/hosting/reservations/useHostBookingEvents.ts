import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { pusher } from '@/core/realtime/pusher';
import { useUserStore } from '@/core/stores/userStore';

/**
 * Calls back when a booking of the host's listings was made or has changed, and whenever that may have been missed:
 * after a connection, when the app comes back to the front and, without a connection, when the screen does.
 */
export function useHostBookingEvents(onChange: () => unknown) {
  const userId = useUserStore((state) => state.user?.id);
  const tell = useEffectEvent(() => void onChange());

  useEffect(() => {
    if (!userId) return;
    const listener = () => tell();
    // The channel stays for the whole sign-in, so only the listeners come and go.
    const channel = pusher.channel(`private-reservation.${userId}`);
    channel.listen('.booking.created.host', listener);
    channel.listen('.booking.updated.host', listener);
    channel.listen('subscribed', listener);
    const returning = AppState.addEventListener('change', (state) => {
      if (state === 'active') tell();
    });
    return () => {
      channel.stopListening('.booking.created.host', listener);
      channel.stopListening('.booking.updated.host', listener);
      channel.stopListening('subscribed', listener);
      returning.remove();
    };
  }, [userId]);

  const isFocused = useIsScreenFocused();
  const wasCovered = useRef(false);
  useEffect(() => {
    if (isFocused && wasCovered.current && pusher.connectionState !== 'CONNECTED') tell();
    wasCovered.current = !isFocused;
  }, [isFocused]);
}
