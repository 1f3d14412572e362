import { useWindowDimensions, View } from 'react-native';

/** Of a `PriceWave` with a line above the price. */
const FOOTER_HEIGHT = 128;

/** The end of a step's body, so that its last row scrolls clear of the footer, which lies over it. */
export function FooterRoom() {
  const { fontScale } = useWindowDimensions();
  return <View style={{ height: FOOTER_HEIGHT * Math.max(1, fontScale) }} />;
}
