import { useWindowDimensions, View } from 'react-native';

/** Of a `PriceWave` with a line above the price. */
const FOOTER_HEIGHT = 128;

/** The end of a step's body, so that its last row scrolls clear of the footer, which lies over it. */
export function FooterRoom({ height = FOOTER_HEIGHT }: { height?: number }) {
  const { fontScale } = useWindowDimensions();
  return <View style={{ height: height * Math.max(1, fontScale) }} />;
}
