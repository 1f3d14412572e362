/*
 * Lists the parts of a payment, an icon and a line of text each, on a tinted panel, or draws
 * nothing when there are none. The panel adds the bottom inset to its own padding, so whatever
 * holds it should not add that inset again.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, LagunexSvg, moderateScale } from '@/components';

/** A part of what was paid: which way it went, in the server's words. */
export type PaymentBreakdownItem = { icon?: string | null; displayLine: string };

const ICON_SIZE = moderateScale(32);

type Props = { paymentBreakdown?: readonly PaymentBreakdownItem[] | null };

/** How a booking was paid. Ends a sheet: its tint reaches the screen's edge. */
export function ReservationPaymentBreakdown({ paymentBreakdown }: Props) {
  // Read before the early return, since hooks must run in the same order on each render.
  const { bottom } = useSafeAreaInsets();
  if (!paymentBreakdown?.length) return null;

  return (
    <View style={[styles.panel, { paddingBottom: bottom + presets[3] }]}>
      <Text role="heading" preset="subheadline" weight="bold">
        Payment Breakdown
      </Text>
      {paymentBreakdown.map(({ icon, displayLine }) => (
        <View key={displayLine} style={styles.row}>
          <LagunexSvg icon={icon} width={ICON_SIZE} height={ICON_SIZE} />
          <Text preset="subheadline" color="secondary" style={styles.words}>
            {displayLine}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The two digits after the accent colour are its alpha in hex, 18 of 255 or about 7%, which needs
 * the token to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  panel: {
    gap: presets[3],
    marginTop: presets[3],
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: `${colors['accent-500']}12`,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
});
