import { useEffect, useEffectEvent, useState } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';

/**
 * For a card whose target depends on an answer of the server: an early press opens it once that has come, unless the
 * screen was left meanwhile.
 */
export function usePressOnceKnown(isKnown: boolean, open: () => void) {
  const [isPressed, setIsPressed] = useState(false);
  const isFocused = useIsScreenFocused();
  if (isPressed && !isFocused) setIsPressed(false);
  const follow = useEffectEvent(() => {
    setIsPressed(false);
    open();
  });
  const canOpen = isPressed && isKnown;
  useEffect(() => {
    if (canOpen) follow();
  }, [canOpen]);

  return { press: () => setIsPressed(true), isWaiting: isPressed };
}
