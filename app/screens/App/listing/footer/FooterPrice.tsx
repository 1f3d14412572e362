/*
 * Shows the price over an underlined caption, both in one press target, and builds a single spoken
 * label from the same price texts.
 */
import { Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { PriceDisplay, type PriceDisplayProps } from './PriceDisplay';
import { priceTexts } from './priceTexts';

type Props = {
  price: PriceDisplayProps;
  /** What it is for. */
  caption?: string;
  onPress(): void;
};

function spoken({ loading, ...price }: PriceDisplayProps, caption?: string) {
  const { amount, unit, former } = priceTexts(price);
  // A price of "$60" and "/hr" without caption reads "$60/hr, Price details"; while loading, the
  // last part stands alone.
  const parts = loading ? [] : [amount + unit, former && `instead of ${former}`, caption];
  return [...parts, 'Price details'].filter(Boolean).join(', ');
}

/** The price, and the way to what makes it up. */
export function FooterPrice({ price, caption, onPress }: Props) {
  // Disabled while the price loads, so onPress isn't called before there is a price.
  return (
    <Touchable
      aria-label={spoken(price, caption)}
      disabled={price.loading}
      onPress={onPress}
      style={styles.price}
    >
      <PriceDisplay {...price} />
      <Text preset="subheadline-small" weight="semibold" color="secondary" style={styles.link}>
        {caption ?? 'Price details'}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  price: { flexShrink: 1, minHeight: 44 },
  link: { textDecorationLine: 'underline' },
});
