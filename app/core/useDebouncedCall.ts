import { createContext, use, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { debounce, type PendingCalls } from './debounce';

/** A screen that must not lose a waiting edit provides one, and settles it before it reads or resets them. */
export const PendingCallsContext = createContext<PendingCalls | undefined>(undefined);

/**
 * `debounce` for a component. A redraw neither restarts the wait nor loses the call, which is made with the
 * latest `call`; it is dropped when the component goes. Without `ms` it waits to be flushed, as a text that is
 * still being typed does.
 */
export function useDebouncedCall<Args extends unknown[]>(call: (...args: Args) => void, ms?: number) {
  const pending = use(PendingCallsContext);
  const latest = useRef(call);
  useLayoutEffect(() => {
    latest.current = call;
  });

  const [debounced] = useState(() => debounce((...args: Args) => latest.current(...args), ms, pending));
  useEffect(() => debounced.cancel, [debounced]);
  return debounced;
}
