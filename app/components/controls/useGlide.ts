import { HAS_NATIVE_DRIVER, useReducedMotion } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';

/** A number that starts at its first target and glides to each later one, from wherever it is by then. */
export function useGlide(target: number, duration: number, easing: EasingFunction) {
  const [position] = useState(() => new Animated.Value(target));
  const lastSeen = useRef(target);
  const reducedMotion = useReducedMotion();

  useEffect(() => {
    if (lastSeen.current === target) return;
    lastSeen.current = target;
    Animated.timing(position, {
      toValue: target,
      duration: reducedMotion ? 0 : duration,
      easing,
      useNativeDriver: HAS_NATIVE_DRIVER,
    }).start();
  }, [target, position, duration, easing, reducedMotion]);

  return position;
}
