import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { type Place, usePlace } from '@/core/navigation/places';
import { tellUndone } from '@/core/toast/tellRefusal';
import type { GraphQLClient } from './clientRef';
import { onReconnect } from './connectionStore';
import { mayStillHappen } from './mayStillHappen';
import { ownErrors } from './ownErrors';

/** Resolves to why there was no answer, if there was none. */
type Ask = () => Promise<unknown>;

/** What open forms have asked once more, until it is answered. */
const unanswered = new Map<string, { place: Place; ask: Ask }>();

const unansweredAt = (place: Place) => [...unanswered.values()].filter((form) => form.place === place);

onReconnect(() => {
  for (const { ask } of unanswered.values()) void ask();
});

/**
 * For a form that asks anew, which `ask` does. Without an answer, it is asked again as soon as the connection is back,
 * and before a `useRenewedSave` of that screen.
 */
export function useRenewal(ask: Ask) {
  const form = useId();
  const place = usePlace();
  useEffect(() => () => void unanswered.delete(form), [form]);

  return () => {
    const asked = {
      place,
      async ask() {
        const failure = await ask();
        // A later question may be on its way.
        if (!failure && unanswered.get(form) === asked) unanswered.delete(form);
        return failure;
      },
    };
    unanswered.set(form, asked);
    void asked.ask();
  };
}

/** `ask` for a query whose answer is drawn from the cache. */
export const renewCache = <Data, Variables extends OperationVariables>(
  client: GraphQLClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
) =>
  client.query<Data>({ query, variables, fetchPolicy: 'network-only', context: ownErrors.context }).then(
    () => undefined,
    (failure: unknown) => failure,
  );

/**
 * For a save that sends a whole form. Whoever returns and presses at once has not seen yet what was changed elsewhere,
 * and must not undo it: the save waits until the form is drawn with that. Without a connection it is not sent, and the
 * host reads why. A server that fails at the question alone holds up no save.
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

  const place = usePlace();
  /** Says whether there is a connection. */
  async function renew() {
    const failures = await Promise.all(unansweredAt(place).map(({ ask }) => ask()));
    // The cache tells of an answer a moment later.
    await new Promise((resolve) => setTimeout(resolve, 0));
    return !failures.some(mayStillHappen);
  }

  return (...args: Args) => {
    if (unansweredAt(place).length === 0) return latest.current(...args);
    const hasSignedOut = watchSession();
    return new Promise<boolean>((resolve) => {
      send.current = () => {
        send.current = undefined;
        resolve(!hasSignedOut() && latest.current(...args));
      };
      void renew().then((isConnected) => {
        if (isConnected) setDrawing(1);
        else if (send.current) {
          send.current = undefined;
          resolve(!tellUndone({ done: false }));
        }
      });
    });
  };
}

const LAST_DRAWING = 3;
