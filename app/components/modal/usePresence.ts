/*
 * Keeps content mounted through its exit by way of a phase: 'away' becomes 'coming' during render,
 * 'here' once the run to 1 finishes, and 'away' again once the run to 0 does.
 */
import { HAS_NATIVE_DRIVER, useReducedMotion } from 'korvane';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** Runs `progress` to 1 or 0 as `isVisible` changes; `isPresent` outlasts `isVisible` until it has got there. */
export function usePresence(isVisible: boolean, fullDuration: number) {
  const duration = useReducedMotion() ? 0 : fullDuration;
  const [progress] = useState(() => new Animated.Value(0));
  const [phase, setPhase] = useState<'away' | 'coming' | 'here'>('away');
  if (isVisible && phase === 'away') setPhase('coming');
  const isPresent = phase !== 'away';

  useEffect(() => {
    if (!isPresent) return;
    const move = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: HAS_NATIVE_DRIVER,
    });
    // A stopped run reports `finished` as false, so a reversal halfway leaves the phase to the run
    // that replaces it.
    move.start(({ finished }) => finished && setPhase(isVisible ? 'here' : 'away'));
    return () => move.stop();
  }, [progress, isVisible, isPresent, duration]);

  // `hasArrived` stays true during the exit, since the phase leaves 'here' at its end.
  return { isPresent, hasArrived: phase === 'here', progress };
}
