import { useWindowDimensions } from 'react-native';

/** A small window or large type: texts beside a picture would have a word or two a line. */
export function useIsCramped() {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < 330;
}
