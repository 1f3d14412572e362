import { useReducedMotion } from 'korvane';
import { useEffect, useState } from 'react';

const TICK_MS = 30;

/** Writes a text letter by letter over the duration, and anew whenever it changes. */
export function useTextAutoTyping(text: string, durationMs: number) {
  const appearsAtOnce = useReducedMotion();
  const [progress, setProgress] = useState({ text: '', share: 0 });
  const share = progress.text === text ? progress.share : 0;
  const isTyping = text !== '' && share < 1 && !appearsAtOnce;

  useEffect(() => {
    if (!isTyping) return;
    const startedAt = Date.now();
    const timer = setInterval(
      () => setProgress({ text, share: Math.min((Date.now() - startedAt) / durationMs, 1) }),
      TICK_MS,
    );
    return () => clearInterval(timer);
  }, [text, durationMs, isTyping]);

  // Splits by whole characters, since half an emoji is none.
  const letters = isTyping ? [...text] : [];
  const written = isTyping ? letters.slice(0, Math.round(letters.length * share)).join('') : text;
  return { written, isTyping };
}
