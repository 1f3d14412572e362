import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useSyncExternalStore } from 'react';

/**
 * Whether the screen around an independent navigator is in sight, which the screens inside could not tell otherwise.
 */
export const OuterFocusContext = createContext(true);

/** Unlike the navigator's own hook, it also serves outside any screen, where it says yes. */
export function useIsScreenFocused() {
  const screen = use(NavigationContext);
  const isOuterFocused = use(OuterFocusContext);

  function subscribe(notify: () => void) {
    const stopFocus = screen?.addListener('focus', notify);
    const stopBlur = screen?.addListener('blur', notify);
    return () => {
      stopFocus?.();
      stopBlur?.();
    };
  }

  const isFocused = useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
  return isFocused && isOuterFocused;
}
