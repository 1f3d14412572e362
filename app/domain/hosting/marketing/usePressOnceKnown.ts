import { useEffect, useEffectEvent, useState } from 'react';

/** For a card that leads here or there: whoever is quicker than the answer waits for it. */
export function usePressOnceKnown(isKnown: boolean, open: () => void) {
  const [isPressed, setIsPressed] = useState(false);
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
