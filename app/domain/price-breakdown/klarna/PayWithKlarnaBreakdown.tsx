/*
 * Draws a tinted row with a link to the terms when the guest's total in the checkout store is high
 * enough, and nothing otherwise. The total also goes into the report that the link sends.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { KlarnaInfoLink } from './KlarnaInfoLink';
import { type KlarnaListing, klarnaReport } from './klarnaReport';

/** In the main unit of the listing's currency. */
const WORTH_SPREADING_ABOVE = 500;

/** Below the price of a large booking: it could be paid over time. */
export function PayWithKlarnaBreakdown({ listing }: { listing?: KlarnaListing }) {
  // Before there is any pricing the total counts as 0, which keeps the row hidden.
  const totalPrice = useCheckoutStore((state) => state.pricing?.guestTotal ?? 0);
  // The limit itself is not enough: 500 draws nothing, 500.01 draws the row.
  if (totalPrice <= WORTH_SPREADING_ABOVE) return null;

  return (
    <View style={styles.box}>
      <Text preset="caption">Pay over time with</Text>
      <LagunexSvg icon="KlarnaBlack" width={40} height={10} aria-label="Klarna" />
      <KlarnaInfoLink text="Learn more" report={klarnaReport(listing, { totalPrice })} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: presets[1],
    marginTop: presets[4],
    paddingVertical: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: radius.sm,
    backgroundColor: `${colors['lagunex-brand-pink']}12`,
  },
});
