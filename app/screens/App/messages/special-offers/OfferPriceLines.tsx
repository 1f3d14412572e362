/*
 * Lists an offer's amounts as lines of label and sum: the usual price, the special one if there is
 * one, what the guest pays and what the host earns. The usual price comes from `usual`, while the
 * two totals and the loading and failure states come from `shown`. During loading the lines stay
 * in place, faded.
 */
import { presets, Text, type TextColor } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { OfferListing } from './OfferRoutes';
import type { OfferPrice } from './useOfferPrice';

type Props = {
  listing: OfferListing;
  price: OfferPrice;
  /**
   * Undefined and 0 both count as no special price.
   */
  customPrice?: number;
  guestName: string;
};

/** What the offer comes to for both sides, beside what the same stay costs as usual. */
export function OfferPriceLines({ listing, price: { usual, shown }, customPrice, guestName }: Props) {
  const { formatCurrency } = Localization(listing.country_code);
  const write = (amount: number) => formatCurrency(amount, { showZeroCents: true });
  if (shown.hasFailed) return <LoadFailure message="The price could not be loaded." onRetry={shown.retry} />;

  // Each price tells for itself whether it has amounts, so one line can show a sum while another
  // still shows the ellipsis.
  const amountOf = ({ hasAmounts }: typeof usual, amount: number) => (hasAmounts ? write(amount) : '…');
  return (
    <View aria-busy={shown.loading} style={[styles.lines, shown.loading && styles.outdated]}>
      <Line
        label="Your usual price"
        amount={amountOf(usual, usual.subtotal)}
        isReplaced={!!customPrice && usual.hasAmounts}
      />
      {!!customPrice && <Line isStrong label="Your special price" amount={write(customPrice)} color="blue" />}
      <Line label={`${guestName} pays, with taxes and fees`} amount={amountOf(shown, shown.guestTotal)} />
      <Line isStrong label="You earn" amount={amountOf(shown, shown.hostEarnings)} />
    </View>
  );
}

type LineProps = {
  label: string;
  amount: string;
  color?: TextColor;
  isStrong?: boolean;
  /**
   * Strikes the amount through and greys it, taking precedence over `color`. For the usual price
   * it needs both a custom price and a loaded sum, so the ellipsis is not struck.
   */
  isReplaced?: boolean;
};

/**
 * `accessible` joins label and amount into one element for screen readers.
 */
const Line = ({ label, amount, color, isStrong, isReplaced }: LineProps) => (
  <View accessible style={styles.line}>
    <Text
      preset={isStrong ? 'body' : 'subheadline'}
      weight={isStrong ? 'semibold' : 'regular'}
      style={styles.label}
    >
      {label}
    </Text>
    <Text
      preset={isStrong ? 'body' : 'subheadline'}
      weight={isStrong ? 'bold' : 'regular'}
      color={isReplaced ? 'secondary' : color}
      style={isReplaced && styles.replaced}
    >
      {amount}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: presets[2] },
  outdated: { opacity: 0.4 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: presets[3] },
  label: { flex: 1 },
  replaced: { textDecorationLine: 'line-through' },
});
