/*
 * Draws a row with a checkbox that switches paying with Klarna on and off in the checkout store.
 * One report, built from the listing, the guest's total and the booking id, serves both the press
 * event and the info link, so the two describe the same booking.
 */
import { presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Checkbox, LagunexSvg, moderateScale } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { optionBox } from '@/domain/payments/options/optionBox';
import { KlarnaInfoLink } from '@/domain/price-breakdown/klarna/KlarnaInfoLink';
import { type KlarnaListing, klarnaReport } from '@/domain/price-breakdown/klarna/klarnaReport';

const TITLE = 'Pay over time with Klarna';

type Props = {
  listing?: KlarnaListing;
  pricingSummary?: { guestTotal?: number };
  /** Of an inquiry or special offer that is being booked. */
  bookingId?: string | number;
};

/** The choice to pay with Klarna. Draw it only where Klarna is on offer. */
export function PayWithKlarna({ listing, pricingSummary, bookingId }: Props) {
  // A choice that was never made is undefined in the store and counts as unticked here.
  const isUsingKlarna = useCheckoutStore((state) => !!state.isUsingKlarna);
  const setIsUsingKlarna = useCheckoutStore((state) => state.setIsUsingKlarna);
  const report = klarnaReport(listing, { totalPrice: pricingSummary?.guestTotal, bookingId });

  return (
    <View style={[optionBox.box, isUsingKlarna ? optionBox.ticked : optionBox.open]}>
      {/* All of the row but its link ticks the box. */}
      <Touchable
        role="checkbox"
        aria-label={TITLE}
        aria-checked={isUsingKlarna}
        onPress={() => {
          // Sent for ticking and unticking alike, and the report doesn't say which of the two it
          // was.
          SegmentService.client?.userPressedPayWithKlarna(report);
          setIsUsingKlarna(!isUsingKlarna);
        }}
        style={[StyleSheet.absoluteFill, styles.target]}
      />
      <View style={styles.untouchable}>
        <LagunexSvg icon="Klarna" width={moderateScale(40)} height={moderateScale(26)} />
      </View>
      <View style={styles.words}>
        <View aria-hidden style={styles.untouchable}>
          <Text preset="subheadline" weight="semibold">
            {TITLE}
          </Text>
        </View>
        <KlarnaInfoLink text="More info" report={report} />
      </View>
      <View style={styles.untouchable}>
        <Checkbox isSquare selected={isUsingKlarna} />
      </View>
    </View>
  );
}

/**
 * The touch target fills the box and is drawn first, so the icon, title and checkbox lie on top of
 * it. With 'none' they let a press through to it. The words use 'box-none' instead: their
 * container lets presses through too, but the link inside it still gets its own.
 */
const styles = StyleSheet.create({
  target: { borderRadius: radius.sm },
  untouchable: { pointerEvents: 'none' },
  words: { flex: 1, gap: presets[1], pointerEvents: 'box-none' },
});
