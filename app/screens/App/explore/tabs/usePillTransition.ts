import { useReducedMotion } from 'korvane';
import type { ViewStyle } from 'react-native';
import type { CSSTransitionProperties } from 'react-native-reanimated';

/** Gives the style that eases the named properties, each over its own milliseconds. */
export function usePillTransition() {
  const reducedMotion = useReducedMotion();

  return (durations: Record<string, number>) =>
    ({
      transitionProperty: Object.keys(durations),
      transitionDuration: reducedMotion ? 0 : Object.values(durations),
      transitionTimingFunction: 'ease-in-out',
    }) as CSSTransitionProperties & ViewStyle;
}
