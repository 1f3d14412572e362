import { HAS_NATIVE_DRIVER, useReducedMotion } from 'korvane';
import { useState } from 'react';
import { Animated, Easing } from 'react-native';

const UNFOLDING = { duration: 340, easing: Easing.bezier(0.25, 0.46, 0.45, 0.94) };
const HOP = [
  { toValue: 1, duration: 130, easing: Easing.out(Easing.cubic) },
  { toValue: -0.3, duration: 220, easing: Easing.in(Easing.cubic) },
  { toValue: 0, duration: 120, easing: Easing.out(Easing.quad) },
];

/**
 * The card hops while it unfolds. The hop runs without the script thread, which the unfolding needs, since it
 * moves the layout; so the two never drive the same view. A second press takes over from where the card is.
 */
export function useTipsMotion() {
  const reducedMotion = useReducedMotion();
  const [unfolding] = useState(() => new Animated.Value(0));
  const [hop] = useState(() => new Animated.Value(0));

  function play(isExpanded: boolean) {
    const toValue = isExpanded ? 1 : 0;
    if (reducedMotion) {
      unfolding.setValue(toValue);
      return;
    }
    Animated.timing(unfolding, { ...UNFOLDING, toValue, useNativeDriver: false }).start();
    Animated.sequence(
      HOP.map((leap) => Animated.timing(hop, { ...leap, useNativeDriver: HAS_NATIVE_DRIVER })),
    ).start();
  }

  const between = (from: number, to: number) =>
    unfolding.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

  return {
    play,
    between,
    bodyOpacity: unfolding.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] }),
    caretTurn: unfolding.interpolate({ inputRange: [0, 1], outputRange: ['180deg', '0deg'] }),
    shift: hop.interpolate({ inputRange: [-0.3, 0, 1], outputRange: [10, 0, -22] }),
  };
}
