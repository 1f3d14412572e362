/*
 * Draws a saved card on a gradient, with its brand icon, last digits and expiry from top to
 * bottom. It holds no state and takes no presses, so whatever can be done with the card belongs to
 * its parent.
 */
import { colors, LinearGradient, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { describeExpiry } from '@/domain/payments/cards/describeExpiry';
import { getCardLagunexIcon } from '@/domain/payments/getCardLagunexIcon';

/** A saved card as it lies in the wallet. */
export function CardFace({ card }: { card: CheckoutPaymentMethod }) {
  // A card with the brand "visa" and the last digits 4242 reads "•••• 4242 (VISA)".
  return (
    <LinearGradient
      colors={[colors['accent-500'], colors['accent-800'], colors['accent-950']]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.card}
    >
      <LagunexSvg icon={getCardLagunexIcon(card)} width={56} height={36} style={styles.brand} />
      <View>
        <Text weight="semibold" color="text-on-inverse-secondary">
          Card number
        </Text>
        <Text preset="title-4" color="white">
          {`•••• ${card.last4} (${card.brand?.toUpperCase()})`}
        </Text>
      </View>
      <Text preset="subheadline" color="text-on-inverse-secondary">
        {describeExpiry(card)}
      </Text>
    </LinearGradient>
  );
}

/**
 * Fills a narrow screen and stops at 360 on a wide one, centred. `space-between` spreads the three
 * parts over the height, and `gap` keeps them apart once large letters use it up.
 */
const styles = StyleSheet.create({
  card: {
    // As high as a real card, or higher where the letters are large.
    minHeight: 200,
    width: '100%',
    maxWidth: 360,
    alignSelf: 'center',
    justifyContent: 'space-between',
    gap: presets[2],
    padding: presets[4],
    borderRadius: radius.lg,
    boxShadow: shadows.floating,
  },
  brand: { alignSelf: 'flex-end' },
});
