/*
 * Renders the size of a modifier with the word for its direction, in colours chosen by its sign:
 * -20 becomes "20% discount applied", 20 becomes "20% surge applied".
 */
import { presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { isDiscount, modifierLook } from './priceModifiers';

/** Shows the discount or surge that applies, if there is one. */
export function PriceModifierBanner({ priceModifier }: { priceModifier?: number | null }) {
  // Zero, null and undefined all count as no modifier. PriceDetails relies on this: it renders the
  // banner for 0 too and adds its own headline about default prices.
  if (!priceModifier) return null;
  const { ink, surface, text } = modifierLook(priceModifier);

  return (
    <View style={[styles.banner, { backgroundColor: surface }]}>
      <LagunexSvg icon="DiscountIcon" color={ink} width={24} height={24} />
      <Text preset="body" weight="semibold" style={styles.text}>
        {`${Math.abs(priceModifier)}% `}
        <Text color={text}>{isDiscount(priceModifier) ? 'discount' : 'surge'}</Text>
        {' applied'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.sm,
  },
  text: { flex: 1 },
});
