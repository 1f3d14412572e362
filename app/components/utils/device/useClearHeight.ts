import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenHeight } from './useScreenHeight';

/** The height that the app has now between the system's bars. */
export function useClearHeight() {
  const { top, bottom } = useSafeAreaInsets();
  return useScreenHeight() - top - bottom;
}
