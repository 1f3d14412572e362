import { useRef } from 'react';

const SETTLE_MS = 200;

/** What the close row, the back button and Escape do. A second press within a moment counts for nothing. */
export function useDismissAction(lower: () => void, onDismiss?: () => void) {
  const isInProgress = useRef(false);

  return () => {
    if (isInProgress.current) return;
    isInProgress.current = true;
    setTimeout(() => {
      isInProgress.current = false;
    }, SETTLE_MS);
    lower();
    onDismiss?.();
  };
}
