import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

const PATIENCE_MS = 10_000;

/**
 * Whether a sheet may show: from the moment at which it is due and Home is in front, and then until it is closed.
 * One that is not due gives way, and so does one that cannot tell (`undefined`) for too long.
 */
export function useTurn(isDue: boolean | undefined, giveWay: () => void) {
  const isFocused = useIsFocused();
  const [hasCome, setHasCome] = useState(false);
  if (isDue && isFocused && !hasCome) setHasCome(true);

  const pass = useEffectEvent(giveWay);
  useEffect(() => {
    if (hasCome || isDue) return;
    if (isDue === false) {
      pass();
      return;
    }
    const timer = setTimeout(() => pass(), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [hasCome, isDue]);

  return hasCome;
}
