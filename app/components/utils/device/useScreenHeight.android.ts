import { useSafeAreaFrame } from 'react-native-safe-area-context';

// Measured: Android's "window" may leave out the bars, and its "screen" knows no split screen.
export const useScreenHeight = () => useSafeAreaFrame().height;
