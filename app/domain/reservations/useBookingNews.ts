import { useEffect, useEffectEvent, useState } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { pusher } from '@/core/realtime/pusher';
import { pusherConnection } from '@/core/realtime/pusherConnection';
import type { RealtimeEvents } from '@/core/realtime/RealtimeEvents';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { useUserStore } from '@/core/stores/userStore';
import { usePaymentLock } from '@/domain/payments/paymentLock';

/** Time for the server's lists to know of a step, and for whatever else is told with it. */
const SETTLES_MS = 1000;

/**
 * Calls back when something has happened to one of the person's bookings, as the message about it in the chat tells,
 * and when that may have been missed without a connection. It does so while the screen is in front: whoever comes back
 * to it has to look anyway. During a payment it waits, since the sheet that pays may stand in what is loaded anew.
 */
export function useBookingNews(onNews: () => unknown) {
  const userId = useUserStore((state) => state.user?.id);
  const isFocused = useIsScreenFocused();
  const isPaying = usePaymentLock((state) => state.isPaying);
  const [untold, setUntold] = useState(0);

  useEffect(() => {
    if (!userId || !isFocused) return;
    const note = () => setUntold((count) => count + 1);
    const listener = (event?: RealtimeEvents['.message.created']) => {
      if (event?.message.automated) note();
    };
    // The channel stays open until the sign-out, so only the listener comes and goes.
    const channel = pusher.channel(`private-chat.${userId}`).listen('.message.created', listener);
    const stopNoting = pusherConnection.onReconnect(note);
    return () => {
      channel.stopListening('.message.created', listener);
      stopNoting();
    };
  }, [userId, isFocused]);

  const tell = useEffectEvent(() => {
    setUntold(0);
    // Credits may have come back with it. Nobody waits for them.
    void refreshUserCache();
    void onNews();
  });
  useEffect(() => {
    if (!untold || isPaying) return;
    const timer = setTimeout(() => tell(), SETTLES_MS);
    return () => clearTimeout(timer);
  }, [untold, isPaying]);
}
