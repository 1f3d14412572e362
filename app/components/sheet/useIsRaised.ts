import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedFlag } from './useAnimatedFlag';

export const INDEX_ROUNDING = 0.001;

/**
 * Whether a sheet stands above the index at which it rests. Read from its position, since the library reports
 * an index only after a move, and not at all after one that was cut short.
 */
export function useIsRaised(animatedIndex: SharedValue<number>, restIndex: number) {
  return useAnimatedFlag(() => {
    'worklet';
    return animatedIndex.get() > restIndex + INDEX_ROUNDING;
  });
}
