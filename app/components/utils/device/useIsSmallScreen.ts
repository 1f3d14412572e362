import { useWindowDimensions } from 'react-native';

export function useIsSmallScreen() {
  const { width, height } = useWindowDimensions();
  return height <= 736 || width <= 375;
}
