import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

const readers = new Set<() => void>();
let reduced = false;
let watching = false;

function publish(value: boolean) {
  reduced = value;
  for (const notify of readers) notify();
}

// One listener for good: the browser's AccessibilityInfo mixes up listeners that have the same source text.
async function watchSetting() {
  watching = true;
  AccessibilityInfo.addEventListener('reduceMotionChanged', publish);
  publish(await AccessibilityInfo.isReduceMotionEnabled());
}

function subscribe(notify: () => void) {
  if (!watching) watchSetting();
  readers.add(notify);
  return () => readers.delete(notify);
}

/** Whether the person has asked for less motion. For code that must not load reanimated. */
export function useReducedMotion() {
  return useSyncExternalStore(subscribe, () => reduced);
}
