import { useEffect, useLayoutEffect, useRef } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { checkoutStore } from './checkoutStore';

/**
 * A link can open another booking on top of this screen, and the store holds one at a time. Whoever comes back here
 * finds their own again.
 */
export function useOwnBooking() {
  const isFocused = useIsScreenFocused();
  const own = useRef<ReturnType<typeof checkoutStore.getState>>(undefined);

  useEffect(() => {
    if (isFocused) return;
    return checkoutStore.subscribe((state, before) => {
      if (state.booking !== before.booking) own.current ??= before;
    });
  }, [isFocused]);

  useLayoutEffect(() => {
    if (!isFocused || !own.current) return;
    // A screen above may have brought it back, and changed it since.
    if (own.current.booking !== checkoutStore.getState().booking) checkoutStore.setState(own.current, true);
    own.current = undefined;
  }, [isFocused]);
}
