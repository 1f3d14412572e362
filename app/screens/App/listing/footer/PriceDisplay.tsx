import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DotsLoader } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { formatRoundedDisplayCurrency, shouldShowRoundedStrikethrough } from '@/domain/pricing/roundedPrices';
import { type FooterPrice, getDisplayPrice, isBookingPriced, unitOf } from './getDisplayPrice';

export type PriceDisplayProps = FooterPrice & {
  loading: boolean;
  /** The same two before discounts. */
  basePricingSubtotal?: number | null;
  defaultPrice?: number | null;
  isDailyPricing: boolean;
  countryCode?: string | null;
};

/** What the booking costs or, until it is fully chosen, an hour or a day of it. */
export function PriceDisplay({
  loading,
  basePricingSubtotal,
  defaultPrice,
  isDailyPricing,
  countryCode,
  ...price
}: PriceDisplayProps) {
  if (loading) {
    return (
      <View style={[styles.line, styles.loader]}>
        <DotsLoader size={5} height={6} />
      </View>
    );
  }

  const isWhole = isBookingPriced(price);
  const unit = unitOf(price, isDailyPricing);
  const former = isWhole ? basePricingSubtotal : defaultPrice;
  const isDiscounted = shouldShowRoundedStrikethrough({
    showHourlyPricing: !isWhole,
    modifiedPrice: price.modifiedPrice,
    defaultPrice,
    subtotal: price.subtotal,
    basePricingSubtotal,
  });

  return (
    <Text preset="title-2" weight="bold" style={styles.line}>
      {getDisplayPrice({ ...price, countryCode })}
      {!!unit && <Text preset="headline">{unit}</Text>}
      {isDiscounted && (
        <>
          {' '}
          <Text preset="subheadline" color="secondary" style={styles.former}>
            {formatRoundedDisplayCurrency(Localization(countryCode).formatCurrency, former)}
            {unit}
          </Text>
        </>
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 38 },
  loader: { justifyContent: 'flex-end', paddingBottom: presets[2] + presets[1] },
  former: { textDecorationLine: 'line-through' },
});
