import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsInFront } from '@/components/sheet/useIsInFront';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';

/** Opens a sheet once for each time that its screen comes to the front. */
export function useOpenOnArrival(isEnabled: boolean, open: () => void) {
  const isFocused = useIsScreenFocused();
  const isInFront = useIsInFront();
  const isDue = useRef(true);

  const arrive = useEffectEvent(() => {
    if (!isDue.current) return;
    isDue.current = false;
    open();
  });

  useEffect(() => {
    if (!isFocused) isDue.current = true;
    else if (isEnabled && isInFront) arrive();
  }, [isEnabled, isFocused, isInFront]);
}
