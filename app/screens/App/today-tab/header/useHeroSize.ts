import { useWindowDimensions } from 'react-native';

/** Of the picture at the top of Home, and of the wave at its foot. */
export function useHeroSize() {
  const { width, height } = useWindowDimensions();
  return { height: height / 1.9, waveHeight: width * 0.072 };
}
