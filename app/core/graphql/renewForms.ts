import { useLayoutEffect, useRef } from 'react';
import { onReconnect } from './connectionStore';

/** Of the open forms, those whose latest question was not answered yet. */
export const unansweredForms = new Map<string, () => Promise<unknown>>();

/** Asks once more for what open forms may still show as it was. */
async function renewForms() {
  if (unansweredForms.size === 0) return;
  await Promise.all([...unansweredForms.values()].map((ask) => ask()));
  // By then, they are drawn with the answers.
  await new Promise((resolve) => setTimeout(resolve));
}
onReconnect(() => void renewForms());

/** Whoever returns and saves at once has not seen yet what was changed elsewhere, and must not undo it. */
export function useRenewedSave<Args extends unknown[]>(save: (...args: Args) => Promise<boolean>) {
  const latest = useRef(save);
  useLayoutEffect(() => {
    latest.current = save;
  });
  return async (...args: Args) => {
    await renewForms();
    return latest.current(...args);
  };
}
