import { useEffect, useEffectEvent } from 'react';

export function useEscapeKey(onEscape: (() => void) | undefined) {
  const isListening = onEscape !== undefined;
  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    onEscape?.();
  });

  useEffect(() => {
    if (!isListening) return;
    const listener = (event: KeyboardEvent) => handleKey(event);
    // The window hears it first: the sheet under a toast stays open, and no text field keeps the key.
    window.addEventListener('keydown', listener, true);
    return () => window.removeEventListener('keydown', listener, true);
  }, [isListening]);
}
