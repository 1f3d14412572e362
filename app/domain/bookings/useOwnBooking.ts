import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect, useRef } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { checkoutStore } from './checkoutStore';

/**
 * A link can open another listing on top of this screen, and the store holds one booking at a time. Whoever comes back
 * here finds their own again.
 */
export function useOwnBooking() {
  const screen = use(NavigationContext);
  const isFocused = useIsScreenFocused();
  const own = useRef<ReturnType<typeof checkoutStore.getState>>(undefined);

  useEffect(
    () =>
      checkoutStore.subscribe((state, before) => {
        // The screen itself is asked for the focus: another one on top may take the store before this one is drawn
        // again.
        if (state.booking !== before.booking && screen?.isFocused() === false) own.current ??= before;
      }),
    [screen],
  );

  useLayoutEffect(() => {
    if (!isFocused || !own.current) return;
    // A screen above may have brought it back, and changed it since.
    if (own.current.booking !== checkoutStore.getState().booking) checkoutStore.setState(own.current, true);
    own.current = undefined;
  }, [isFocused]);
}
