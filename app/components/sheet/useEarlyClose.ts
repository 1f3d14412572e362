import { useEffect, useEffectEvent, useRef } from 'react';
import { backButton } from '@/platform/backButton';

/** The back button is the sheet's from the moment at which it is asked for, or it would leave the screen beneath. */
export function useEarlyClose(onRequestClose?: () => void) {
  const stop = useRef<() => void>(null);

  const handleBack = useEffectEvent(() => {
    onRequestClose?.();
    return onRequestClose !== undefined;
  });

  const end = () => {
    stop.current?.();
    stop.current = null;
  };
  useEffect(() => () => stop.current?.(), []);

  return {
    begin() {
      end();
      stop.current = backButton.onPress(() => handleBack());
    },
    end,
  };
}
