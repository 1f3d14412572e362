import { useWindowDimensions } from 'react-native';

/** The heights of the picture at the top of Home, and of the wave at its foot. */
export function useHeroSize() {
  const { width, height } = useWindowDimensions();
  return { height: height / 1.9, waveHeight: width * 0.072 };
}
