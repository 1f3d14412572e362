import { useWindowDimensions, View } from 'react-native';

/** The height of a `PriceWave` with a line above its price. */
const FOOTER_HEIGHT = 128;

/** Ends a step's content. The footer lies over it, and the last row must scroll clear of that. */
export function FooterRoom({ height = FOOTER_HEIGHT }: { height?: number }) {
  const { fontScale } = useWindowDimensions();
  return <View style={{ height: height * Math.max(1, fontScale) }} />;
}
