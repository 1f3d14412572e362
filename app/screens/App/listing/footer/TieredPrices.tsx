/*
 * Lists the pricing tiers, one row for each, with the price a guest pays and, where that is lower,
 * the regular price struck out before it. The isDailyPricing flag picks the daily or the hourly
 * fields throughout, and with them the unit. A closing note on the service fee depends on the
 * first tier alone.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Localization } from '@/core/localization/Localization';
import type { PricingTier } from '@/domain/pricing/pricingDetailsQuery';

type Props = { pricing: readonly PricingTier[]; isDailyPricing: boolean; countryCode?: string | null };

/** What each size of party pays for an hour or a day, to the cent. */
export function TieredPrices({ pricing, isDailyPricing, countryCode }: Props) {
  const { formatCurrency } = Localization(countryCode);
  const unit = isDailyPricing ? '/day' : '/hr';
  // An empty list leaves first undefined. The loose comparison treats that like a null full price,
  // so no note appears under an empty list.
  const [first] = pricing;
  const includesFee = (isDailyPricing ? first?.full_daily_price : first?.full_hourly_price) != null;

  // Rows are keyed by min_guests, so no two tiers may share that number.
  return (
    <View>
      {pricing.map((tier) => {
        const base = (isDailyPricing ? tier.daily_price : tier.hourly_price) ?? 0;
        // A modified price of 0 is kept, as ?? falls back only on null or undefined. With a base
        // of 50 and a modified price of 42.1, the 50 is struck out and 42.1 is shown in blue.
        // Without a modified price both are equal and nothing is struck.
        const price = tier.modified_price ?? base;
        const isDiscounted = base > price;
        return (
          <View key={tier.min_guests} style={styles.row}>
            <View style={styles.words}>
              <Text preset="headline" weight="semibold">
                {tier.title}
              </Text>
              {!!tier.subtitle && (
                <Text preset="subheadline" color="secondary">
                  {tier.subtitle}
                </Text>
              )}
            </View>
            <View style={styles.prices}>
              {isDiscounted && (
                <Text preset="subheadline" color="secondary" style={styles.former}>
                  {formatCurrency(base)}
                </Text>
              )}
              <Text preset="title-4" weight="bold" color={isDiscounted ? 'blue' : 'primary'}>
                {formatCurrency(price)}
                {unit}
              </Text>
            </View>
          </View>
        );
      })}
      {includesFee && (
        <Text preset="subheadline-small" color="secondary" style={styles.note}>
          Price listed above includes service fee.
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[3],
    minHeight: 56,
    paddingVertical: presets[2],
    borderBottomWidth: 1,
    borderColor: colors['border-secondary'],
  },
  words: { flex: 1 },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: presets[2] },
  former: { textDecorationLine: 'line-through' },
  note: { marginTop: presets[3], textAlign: 'center' },
});
