import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** A share of the screen's height; on a short phone, the points that the content needs. */
export function useSnapPoints(percent: number, contentHeight: number): [string | number] {
  const { height } = useWindowDimensions();
  const needed = contentHeight + useSafeAreaInsets().bottom;
  return [(height * percent) / 100 < needed ? needed : `${percent}%`];
}
