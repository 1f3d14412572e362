import { useEffect, useEffectEvent } from 'react';

export function useEscapeKey(onEscape: (() => void) | undefined) {
  const isListening = onEscape !== undefined;
  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape') onEscape?.();
  });

  useEffect(() => {
    if (!isListening) return;
    const listener = (event: KeyboardEvent) => handleKey(event);
    // While capturing, because text fields keep their keys to themselves.
    document.addEventListener('keydown', listener, true);
    return () => document.removeEventListener('keydown', listener, true);
  }, [isListening]);
}
