import { useEffect, useEffectEvent, useRef } from 'react';

/** Tells of each step that the marketplace writes while the conversation is open: the booking has moved with it. */
export function useNewStep(newestStepId: string | undefined, isLoaded: boolean, onStep: () => void) {
  const known = useRef({ newestStepId, isLoaded });
  const handleStep = useEffectEvent(onStep);

  useEffect(() => {
    const isNews = known.current.isLoaded && newestStepId !== known.current.newestStepId;
    known.current = { newestStepId, isLoaded };
    if (isNews) handleStep();
  }, [newestStepId, isLoaded]);
}
