import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { isPaying } from '@/domain/payments/paymentLock';

/** Calls back each time the guest comes back to the screen, from another one or from another app. */
export function useRefreshOnReturn(refresh: () => void) {
  const isFocused = useIsScreenFocused();
  const wasFocused = useRef(isFocused);
  const onReturn = useEffectEvent(refresh);

  useEffect(() => {
    if (!isFocused) {
      wasFocused.current = false;
      return;
    }
    // The page has only just loaded when it is first drawn.
    if (!wasFocused.current) onReturn();
    wasFocused.current = true;

    const returning = AppState.addEventListener('change', (state) => {
      // A wallet is another app, too, and a booking's card holds the sheet that pays.
      if (state === 'active' && !isPaying()) onReturn();
    });
    return () => returning.remove();
  }, [isFocused]);
}
