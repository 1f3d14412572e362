/*
 * Shows the promo code in the checkout store with a way to remove it, or else a link to add one.
 * It changes nothing itself and leaves both actions to its parent.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { TextLink } from '@/screens/App/checkout/payment/TextLink';

type Props = { onAdd(): void; onRemove(): void };

/** The code that the booking has, or the way to one. */
export function PromoCodeLine({ onAdd, onRemove }: Props) {
  const promoCode = useCheckoutStore((state) => state.promoCode);
  // The id decides, so a record that has a name but no id still gets the link.
  if (!promoCode?.id) return <TextLink text="Add Promo Code?" onPress={onAdd} />;

  return (
    <View style={styles.line}>
      <Text preset="subheadline" weight="semibold" style={styles.name}>
        {promoCode.name.toUpperCase()} applied!
      </Text>
      <TextLink text="Remove" accessibilityLabel="Remove promo code" onPress={onRemove} />
    </View>
  );
}

/**
 * A long name shrinks, which keeps "Remove" within the row.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: presets[2] },
  name: { flexShrink: 1 },
});
