import { useLayoutEffect, useReducer, useRef } from 'react';
import { onReconnect } from './connectionStore';

/** Of the open forms, those whose latest question was not answered yet. */
export const unansweredForms = new Map<string, () => Promise<unknown>>();

/** Asks once more for what open forms may still show as it was. Says whether they have to be drawn anew. */
async function renewForms(): Promise<boolean> {
  if (unansweredForms.size === 0) return false;
  await Promise.all([...unansweredForms.values()].map((ask) => ask()));
  // The cache tells of an answer a moment later.
  await new Promise((resolve) => setTimeout(resolve, 0));
  return true;
}
onReconnect(() => void renewForms());

/** Whoever returns and saves at once has not seen yet what was changed elsewhere, and must not undo it. */
export function useRenewedSave<Args extends unknown[]>(save: (...args: Args) => Promise<boolean>) {
  const latest = useRef(save);
  const isOpen = useRef(false);
  const onDrawn = useRef<() => void>(undefined);
  const [, draw] = useReducer((count: number) => count + 1, 0);
  useLayoutEffect(() => {
    latest.current = save;
    isOpen.current = true;
    // Before the next drawing, or because the form has closed.
    return () => {
      isOpen.current = false;
      onDrawn.current?.();
    };
  });

  return async (...args: Args) => {
    if ((await renewForms()) && isOpen.current)
      await new Promise<void>((resolve) => {
        onDrawn.current = resolve;
        draw();
      });
    return latest.current(...args);
  };
}
