import { useEffect, useEffectEvent } from 'react';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { pusher } from '@/core/realtime/pusher';
import { useUserStore } from '@/core/stores/userStore';

/**
 * Calls back when a booking of the host's listings was made or has changed, and whenever something may have been
 * missed: after a connection, and when the screen or the app comes back to the front. No event tells of a space that
 * was renamed, or of hours that were blocked.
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
    return () => {
      channel.stopListening('.booking.created.host', listener);
      channel.stopListening('.booking.updated.host', listener);
      channel.stopListening('subscribed', listener);
    };
  }, [userId]);

  useOnReturn(() => userId && onChange());
}
