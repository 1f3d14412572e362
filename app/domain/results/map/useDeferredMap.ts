import { useEffect, useState } from 'react';

const MOUNT_DELAY_MS = 2000;

/** A results sheet opens over its map, and the first cards should not wait for it. True for good once it is wanted. */
export function useDeferredMap(isWanted: boolean) {
  const [isDrawn, setIsDrawn] = useState(false);
  if (!isDrawn && isWanted) setIsDrawn(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsDrawn(true), MOUNT_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return isDrawn;
}
