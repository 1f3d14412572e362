import { useReducedMotion } from 'korvane';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** Times are in milliseconds. */
type Wave = {
  count: number;
  /** From one member's start to the next one's. */
  stagger: number;
  /** The way up, and again the way down. */
  swing: number;
  /** After the last member has come down. */
  pause?: number;
  useNativeDriver: boolean;
};

// The native driver can't ease an interpolation, so the curve is given point by point.
const SAMPLES = Array.from({ length: 10 }, (_, index) => (index + 1) / 10);

/**
 * Values that go from 0 to 1 and back, one after another, without end. They all follow one clock, because only
 * a single timing loops natively: a sequence waits for the script thread between its steps.
 */
export function useWave({ count, stagger, swing, pause = 0, useNativeDriver }: Wave) {
  const [clock] = useState(() => new Animated.Value(0));
  const resting = useReducedMotion();
  const duration = (count - 1) * stagger + 2 * swing + pause;

  useEffect(() => {
    if (resting) return;
    const loop = Animated.loop(
      Animated.timing(clock, {
        toValue: duration,
        duration,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver,
      }),
    );
    loop.start();
    return () => {
      loop.stop();
      clock.setValue(0);
    };
  }, [clock, duration, resting, useNativeDriver]);

  const times = [0, ...SAMPLES, ...SAMPLES.map((share) => 1 + share)];
  const levels = [0, ...SAMPLES.map(Easing.ease), ...SAMPLES.map((share) => 1 - Easing.ease(share))];

  return Array.from({ length: count }, (_, id) => ({
    id,
    level: clock.interpolate({
      inputRange: times.map((time) => id * stagger + time * swing),
      outputRange: levels,
      extrapolate: 'clamp',
    }),
  }));
}
