import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedFlag } from './useAnimatedFlag';

export const INDEX_ROUNDING = 0.001;

/**
 * Whether a sheet stands above the index at which it rests. Read from its position, since the library reports
 * an index only after a move, and not at all after one that was cut short.
 */
export function useIsRaised(animatedIndex: SharedValue<number>, restIndex: number) {
  const { animatedLayoutState } = useBottomSheetInternal();
  return useAnimatedFlag(() => {
    'worklet';
    // In a browser, a screen under another one has no height, and its closed sheets would all count as open.
    if (animatedLayoutState.get().containerHeight === 0) return undefined;
    return animatedIndex.get() > restIndex + INDEX_ROUNDING;
  });
}
