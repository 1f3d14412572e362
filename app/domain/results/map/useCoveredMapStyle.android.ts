import type { SharedValue } from 'react-native-reanimated';

/** The phone's map draws on a surface of its own, which the list's scroll does not touch. */
export const useCoveredMapStyle = (_sheetPosition: SharedValue<number>) => undefined;
