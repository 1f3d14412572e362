import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

/**
 * A browser pays for every pin in each frame of the list's scroll, even where the open sheet covers them all.
 * `sheetPosition` is 1 when the sheet is open.
 */
export const useCoveredMapStyle = (sheetPosition: SharedValue<number>) =>
  useAnimatedStyle(() => ({ visibility: sheetPosition.get() < 1 ? 'inherit' : 'hidden' }) as object);
