import { useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { tellUndone } from '@/core/toast/tellRefusal';
import { onReconnect } from './connectionStore';

/** What open forms have asked once more, until it is answered. */
const unanswered = new Map<string, () => Promise<boolean>>();

async function renewForms(): Promise<boolean> {
  const answers = await Promise.all([...unanswered.values()].map((ask) => ask()));
  // The cache tells of an answer a moment later.
  await new Promise((resolve) => setTimeout(resolve, 0));
  return answers.every(Boolean);
}
onReconnect(() => void renewForms());

/**
 * For a form that asks anew, which `ask` does; it says whether there was an answer. If there is none, it is asked again
 * as soon as the connection is back, and before a `useRenewedSave`.
 */
export function useRenewal(ask: () => Promise<boolean>) {
  const form = useId();
  useEffect(() => () => void unanswered.delete(form), [form]);

  return () => {
    async function renew() {
      const isAnswered = await ask();
      if (isAnswered) unanswered.delete(form);
      return isAnswered;
    }
    unanswered.set(form, renew);
    void renew();
  };
}

/**
 * For a save that sends a whole form. Whoever returns and presses at once has not seen yet what was changed elsewhere,
 * and must not undo it: the save waits until the form is drawn with that. False if it was not sent.
 */
export function useRenewedSave<Args extends unknown[]>(save: (...args: Args) => Promise<boolean>) {
  const latest = useRef(save);
  useLayoutEffect(() => {
    latest.current = save;
  });

  const send = useRef<() => void>(undefined);
  // Who leaves meanwhile has pressed "Save" all the same.
  useLayoutEffect(() => () => send.current?.(), []);
  // First the answer is drawn, and then what the fields hand on of it.
  const [drawing, setDrawing] = useState(0);
  useEffect(() => {
    if (drawing === 0) return;
    if (drawing === LAST_DRAWING) send.current?.();
    setDrawing((drawing + 1) % (LAST_DRAWING + 1));
  }, [drawing]);

  return (...args: Args) => {
    if (unanswered.size === 0) return latest.current(...args);
    const hasSignedOut = watchSession();
    return new Promise<boolean>((resolve) => {
      send.current = () => {
        send.current = undefined;
        resolve(!hasSignedOut() && latest.current(...args));
      };
      void renewForms().then((isRenewed) => {
        if (isRenewed) setDrawing(1);
        else if (send.current) {
          send.current = undefined;
          resolve(!tellUndone({ done: false }));
        }
      });
    });
  };
}

const LAST_DRAWING = 3;
