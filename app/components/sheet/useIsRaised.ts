import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const ROUNDING = 0.001;

/**
 * Whether a sheet stands above the index at which it rests. Read from its position, since the library reports
 * an index only after a move, and not at all after one that was cut short.
 */
export function useIsRaised(animatedIndex: SharedValue<number>, restIndex: number) {
  const [isRaised, setRaised] = useState(false);

  useAnimatedReaction(
    () => animatedIndex.get() > restIndex + ROUNDING,
    (now, before) => {
      if (now !== before) scheduleOnRN(setRaised, now);
    },
  );

  return isRaised;
}
