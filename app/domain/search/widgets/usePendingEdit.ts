import { use, useEffectEvent, useLayoutEffect } from 'react';
import { PendingCallsContext } from '@/core/useDebouncedCall';

type Edit = {
  /** The screen is about to read what was chosen. */
  flush?(): void;
  /** The screen is about to reset it. */
  cancel(): void;
};

/** Tells the screen at once of an edit that still lives in its widget alone. */
export function usePendingEdit(isPending: boolean, edit: Edit) {
  const pending = use(PendingCallsContext);
  const flush = useEffectEvent(() => edit.flush?.());
  const cancel = useEffectEvent(() => edit.cancel());

  useLayoutEffect(() => {
    if (!pending || !isPending) return;
    const waiting = { flush: () => flush(), cancel: () => cancel() };
    pending.add(waiting);
    return () => void pending.remove(waiting);
  }, [pending, isPending]);
}
