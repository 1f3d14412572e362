import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { pauseSessionExpiry } from '@/core/session/handleInvalidAuth';
import { userStore } from '@/core/stores/userStore';
import { backButton } from '@/platform/backButton';
import { leaveDeletedAccount } from './leaveDeletedAccount';

const SIGN_OUT_DELAY_MS = 1000;

/** Signs out of the deleted account, once: a moment after it is acknowledged, or when the screen goes away. */
export function useFarewell() {
  const [userId] = useState(() => userStore.getState().user?.id);
  const [isAcknowledged, setIsAcknowledged] = useState(false);
  const isFocused = useIsScreenFocused();
  const hasLeft = useRef(false);

  const leave = useEffectEvent(() => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    void leaveDeletedAccount(userId);
  });

  useEffect(() => {
    // Every request is refused from now on, which must not end in "Session expired, please login again.".
    const resume = pauseSessionExpiry();
    return () => {
      leave();
      resume();
    };
  }, []);

  useEffect(() => {
    if (!isAcknowledged) return;
    const timer = setTimeout(leave, SIGN_OUT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isAcknowledged]);

  useEffect(() => {
    if (!isFocused) return;
    return backButton.onPress(() => {
      setIsAcknowledged(true);
      return true;
    });
  }, [isFocused]);

  return { isAcknowledged, acknowledge: () => setIsAcknowledged(true) };
}
