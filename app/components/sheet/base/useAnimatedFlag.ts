import { useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * The answer of a worklet that reads animated values, as state: it draws anew only when the answer turns.
 * While the worklet can't tell, the last answer holds.
 */
export function useAnimatedFlag(read: () => boolean | undefined) {
  const [isSet, set] = useState(false);

  useAnimatedReaction(read, (now, before) => {
    if (now !== undefined && now !== before) scheduleOnRN(set, now);
  });

  return isSet;
}
