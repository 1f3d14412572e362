import { HAS_NATIVE_DRIVER, useReducedMotion } from 'korvane';
import { useEffect } from 'react';
import { Animated, Easing } from 'react-native';

export const PULSE_MS = 2000;

const pulse = new Animated.Value(0);
let loop: Animated.CompositeAnimation | undefined;
let pendingFrame: number | undefined;
let subscribers = 0;

/** The one value, between 0 and 1, that all skeletons follow. It moves while any of them is active. */
export function useSkeletonPulse(active = true) {
  const resting = useReducedMotion();

  useEffect(() => {
    if (!active || resting) return;
    subscribe();
    return unsubscribe;
  }, [active, resting]);

  return pulse;
}

function subscribe() {
  subscribers += 1;
  if (subscribers === 1 && !loop) scheduleAnimationStart();
}

function scheduleAnimationStart() {
  pendingFrame ??= requestAnimationFrame(() => {
    pendingFrame = undefined;
    if (subscribers > 0) startSharedAnimation();
  });
}

function startSharedAnimation() {
  if (loop) return;
  loop = createPulseAnimation();
  loop.start();
}

function createPulseAnimation() {
  return Animated.loop(
    Animated.timing(pulse, {
      toValue: 1,
      duration: PULSE_MS,
      easing: thereAndBack,
      isInteraction: false,
      useNativeDriver: HAS_NATIVE_DRIVER,
    }),
  );
}

/** Both ways in one curve: a single timing loops without the script thread, which is busy while we load. */
function thereAndBack(time: number) {
  return time < 0.5 ? Easing.out(Easing.ease)(2 * time) : 1 - Easing.ease(2 * time - 1);
}

function unsubscribe() {
  subscribers = Math.max(0, subscribers - 1);
  if (subscribers === 0) stopSharedAnimation();
}

function stopSharedAnimation() {
  cancelPendingFrame();
  loop?.stop();
  loop = undefined;
  pulse.setValue(0);
}

function cancelPendingFrame() {
  if (pendingFrame !== undefined) cancelAnimationFrame(pendingFrame);
  pendingFrame = undefined;
}
