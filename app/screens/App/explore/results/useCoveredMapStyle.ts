import { useAnimatedStyle } from 'react-native-reanimated';
import { useCategoriesProvider } from '@/domain/results/CategoriesProvider';

/** A browser pays for every pin in each frame of the list's scroll, even where the open sheet covers them all. */
export function useCoveredMapStyle() {
  const { bottomSheetPosition } = useCategoriesProvider();
  return useAnimatedStyle(
    () => ({ visibility: bottomSheetPosition.get() < 1 ? 'inherit' : 'hidden' }) as object,
  );
}
