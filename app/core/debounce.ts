type DebouncedCall<Args extends unknown[] = []> = {
  (...args: Args): void;
  /** Makes the waiting call now. */
  flush(): void;
  cancel(): void;
};

type Waiting = Pick<DebouncedCall, 'flush' | 'cancel'>;

/**
 * The waiting calls of one screen. Whatever ends the editing there has to flush or cancel them, or the last edit is
 * lost.
 */
export function createPendingCalls() {
  const waiting = new Set<Waiting>();
  const listeners = new Set<() => void>();
  const notify = () => {
    for (const listener of listeners) listener();
  };
  return {
    add(call: Waiting) {
      waiting.add(call);
      notify();
    },
    remove(call: Waiting) {
      waiting.delete(call);
      notify();
    },
    // These two are for `useSyncExternalStore`.
    isWaiting: () => waiting.size > 0,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Also makes the calls that these put off in their turn: the set is walked while it grows. */
    flush() {
      for (const call of waiting) call.flush();
    },
    cancel() {
      for (const call of waiting) call.cancel();
    },
  };
}

export type PendingCalls = ReturnType<typeof createPendingCalls>;

/** Calls `call` once, with the last arguments, after `ms` without another call. Without `ms`, when flushed. */
export function debounce<Args extends unknown[]>(
  call: (...args: Args) => void,
  ms?: number,
  pending?: PendingCalls,
): DebouncedCall<Args> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let latest: Args | undefined;

  function cancel() {
    clearTimeout(timer);
    latest = undefined;
    pending?.remove(waiting);
  }

  function flush() {
    const args = latest;
    cancel();
    if (args) call(...args);
  }

  const waiting = { flush, cancel };

  function later(...args: Args) {
    latest = args;
    clearTimeout(timer);
    if (ms !== undefined) timer = setTimeout(flush, ms);
    pending?.add(waiting);
  }

  return Object.assign(later, waiting);
}
