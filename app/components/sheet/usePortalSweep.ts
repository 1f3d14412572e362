import { useBottomSheetModalInternal } from '@gorhom/bottom-sheet';
import { usePortal } from '@gorhom/portal';
import { useId, useLayoutEffect, useReducer } from 'react';

/**
 * The library hands a sheet's changes to its host in an effect. On a busy phone, one that is still due when the
 * sheet goes puts it back, closed, where the next `present` would not raise it. So it is removed once more.
 */
export function usePortalSweep() {
  const name = useId();
  const { hostName } = useBottomSheetModalInternal();
  const { removePortal } = usePortal(hostName);
  const [departures, sweep] = useReducer((count: number) => count + 1, 0);

  // A layout effect: after the effects of all earlier renders, and before the one that may bring the sheet anew.
  useLayoutEffect(() => {
    if (departures > 0) removePortal(name);
  }, [departures, name, removePortal]);

  return { name, sweep };
}
