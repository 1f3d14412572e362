import { useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** The answer of a worklet that reads animated values, as state: it draws anew only when the answer turns. */
export function useAnimatedFlag(read: () => boolean) {
  const [isSet, set] = useState(false);

  useAnimatedReaction(read, (now, before) => {
    if (now !== before) scheduleOnRN(set, now);
  });

  return isSet;
}
