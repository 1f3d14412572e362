import { colors } from 'korvane';
import { View } from 'react-native';
import type { usePriceColor } from './usePriceColor';

type Props = { color: ReturnType<ReturnType<typeof usePriceColor>['getPriceColor']>; size: number };

/** Beside a price. Green where the marketplace would ask the same. */
export const PriceDot = ({ color, size }: Props) => (
  <View
    role="img"
    accessible
    aria-label={color === 'green-500' ? 'Recommended price' : 'Not the recommended price'}
    style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: colors[color] }}
  />
);
