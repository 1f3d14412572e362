/*
 * Shows an offer's price as a row that may be pressed to change it, with the guest's total and the
 * host's earnings beneath. With a custom price, that one stands out and the usual one is struck
 * through beside it; without, the usual price is given as the regular one. Amounts that have not
 * loaded are left blank, and a failure of the shown price replaces the whole block with a retry.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { EditTab, LoadFailure } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { OfferListing } from './OfferRoutes';
import type { OfferPrice } from './useOfferPrice';

type Props = {
  listing: OfferListing;
  price: OfferPrice;
  /**
   * Both undefined and 0 lead to the regular price, and to "Set" instead of "Change".
   */
  customPrice?: number;
  guestName: string;
  noBorder?: boolean;
  /** Without it, the price can only be looked at. */
  onPress?(): void;
};

/** The host's price beside the usual one, and what it comes to for both sides. */
export function OfferPriceRow({ listing, price, customPrice, guestName, noBorder, onPress }: Props) {
  const { usual, shown } = price;
  const { formatCurrency } = Localization(listing.country_code);
  const write = (amount: number) => formatCurrency(amount, { showZeroCents: true });
  if (shown.hasFailed) return <LoadFailure message="The price could not be loaded." onRetry={shown.retry} />;

  // Empty until the usual amounts are there, which hides it in either branch below. Beside a
  // custom price it is also left out when equal: with 120 for both, 120 appears once, without a
  // struck copy.
  const usualPrice = usual.hasAmounts ? write(usual.subtotal) : '';
  // `as const` keeps these as tuples, so that destructuring gives a string label and a numeric
  // amount rather than a union of both.
  const sums = [
    [`${guestName} pays, with taxes and fees`, shown.guestTotal],
    ['You earn', shown.hostEarnings],
  ] as const;
  return (
    <View aria-busy={shown.loading} style={[styles.price, shown.loading && styles.outdated]}>
      <EditTab
        title="Price"
        noBorder={noBorder}
        ctaTitle={customPrice ? 'Change' : 'Set'}
        onPress={onPress}
        style={styles.row}
      >
        {customPrice ? (
          <View style={styles.prices}>
            <Text preset="title-4" weight="bold" color="blue">
              {write(customPrice)}
            </Text>
            {!!usualPrice && usual.subtotal !== customPrice && (
              <Text
                preset="subheadline"
                color="secondary"
                aria-label={`instead of ${usualPrice}`}
                style={styles.replaced}
              >
                {usualPrice}
              </Text>
            )}
          </View>
        ) : (
          <Text preset="subheadline" color="secondary">
            {usualPrice && `${usualPrice}, your regular price`}
          </Text>
        )}
      </EditTab>
      {sums.map(([label, amount]) => (
        <View key={label} accessible style={styles.sum}>
          <Text preset="subheadline" color="secondary" style={styles.label}>
            {label}
          </Text>
          <Text preset="subheadline" weight="semibold">
            {shown.hasAmounts && write(amount)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  price: { marginBottom: presets[3] },
  outdated: { opacity: 0.4 },
  row: { marginBottom: -presets[2] },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: presets[2] },
  replaced: { textDecorationLine: 'line-through' },
  sum: { flexDirection: 'row', alignItems: 'baseline', gap: presets[3], marginTop: presets[1] },
  label: { flex: 1 },
});
