/*
 * Drives an entrance through three shared values that start hidden, 20 points low and at 95% of
 * full size. An effect animates them to rest after the first render, and two animated styles read
 * them for the caller to attach.
 */
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withDelay, withSpring, withTiming } from 'react-native-reanimated';

const DELAY_MS = 200;
const FADE = { duration: 600 };
const SPRING = { stiffness: 266, damping: 25 };

/** The section fades in once it is there, and its map rises into place. */
export function useEntrance() {
  const shown = useSharedValue(0);
  const offset = useSharedValue(20);
  const scale = useSharedValue(0.95);

  // Shared values keep their identity between renders, so this runs once per mount. A caller that
  // mounts early plays the entrance before there is anything to see.
  useEffect(() => {
    shown.set(withDelay(DELAY_MS, withTiming(1, FADE)));
    offset.set(withDelay(DELAY_MS, withTiming(0, FADE)));
    scale.set(withDelay(DELAY_MS, withSpring(1, SPRING)));
  }, [shown, offset, scale]);

  return {
    fading: useAnimatedStyle(() => ({ opacity: shown.get() })),
    rising: useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }, { scale: scale.get() }] })),
  };
}
