import { useWindowDimensions } from 'react-native';

/** In points, at the usual text size. */
const SHORT_WINDOW = 640;

/** Whether the window is too short to keep a card above the footer. */
export function useIsShortWindow() {
  const { height, fontScale } = useWindowDimensions();
  return height / fontScale < SHORT_WINDOW;
}
