import { useWindowDimensions } from 'react-native';

/** In points, at the usual size of type. */
const SHORT_WINDOW = 640;

/** Whether a card over the footer would leave a step too little room. */
export function useIsShortWindow() {
  const { height, fontScale } = useWindowDimensions();
  return height / fontScale < SHORT_WINDOW;
}
