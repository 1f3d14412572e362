import { Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { PriceDisplay, type PriceDisplayProps } from './PriceDisplay';

type Props = { price: PriceDisplayProps /** What it is for. */; caption?: string; onPress(): void };

/** The price, and the way to what makes it up. */
export function FooterPrice({ price, caption, onPress }: Props) {
  return (
    <Touchable disabled={price.loading} onPress={onPress} style={styles.price}>
      <PriceDisplay {...price} />
      <Text preset="subheadline-small" color="secondary">
        {!!caption && `${caption} · `}
        <Text preset="subheadline-small" weight="semibold" style={styles.link}>
          {caption ? 'Details' : 'Price details'}
        </Text>
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  price: { flexShrink: 1, minHeight: 44 },
  link: { textDecorationLine: 'underline' },
});
