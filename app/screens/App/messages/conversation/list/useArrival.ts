import { useEffect, useEffectEvent, useRef } from 'react';

/** Tells of each newest entry that comes while the conversation is open, and not of those it opens with. */
export function useArrival(newestId: string | undefined, isLoaded: boolean, onArrival: () => void) {
  const known = useRef({ newestId, isLoaded });
  const handleArrival = useEffectEvent(onArrival);

  useEffect(() => {
    const isNews = known.current.isLoaded && newestId !== known.current.newestId;
    known.current = { newestId, isLoaded };
    if (isNews) handleArrival();
  }, [newestId, isLoaded]);
}
