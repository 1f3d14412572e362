import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DotsLoader } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { PRICE_LINK_HEIGHT, PriceLink } from './PriceLink';
import { PriceSummary } from './PriceSummary';
import type { DisplaySection } from './priceLines';

export type PriceWaveAmountProps = {
  /** Texts that hold an amount, in whichever format. Without a price, a dash stands in its place. */
  price?: string;
  previousPrice?: string;
  /** Of the country whose money it is; otherwise the app's own. */
  region?: string | null;
  isLoading?: boolean;
  /** Stresses the price, beside the former one. */
  showDiscount?: boolean;
  sections?: readonly DisplaySection[] | null;
  pricingTitle?: string;
  showZeroCents?: boolean;
  /** The amount is one hour's or day's, not the booking's. */
  showHourlyPrice?: boolean;
  timeUnitSuffix?: string;
  /** The price did not come: asks for it again. */
  onRetry?(): void;
};

export function PriceWaveAmount({
  price,
  previousPrice,
  region,
  isLoading,
  showDiscount,
  sections,
  pricingTitle = 'See details',
  showZeroCents = false,
  showHourlyPrice = false,
  timeUnitSuffix = ' / hr',
  onRetry,
}: PriceWaveAmountProps) {
  const { parseCurrency, formatCurrency } = Localization(region);
  const format = (text?: string) =>
    formatCurrency(parseCurrency(text), { showZeroCents: showZeroCents && !showHourlyPrice });

  return (
    <View style={styles.column}>
      {!showHourlyPrice && (
        <Text preset="caption" weight="semibold">
          Subtotal
        </Text>
      )}
      {isLoading ? (
        <View style={[styles.loader, !showHourlyPrice && styles.loaderOfTotal]}>
          <DotsLoader size={8} height={6} />
        </View>
      ) : (
        <View style={styles.amounts}>
          <Text
            preset="title-3"
            weight={showDiscount ? 'extrabold' : 'bold'}
            color={!price ? 'secondary' : showDiscount ? 'blue' : 'primary'}
          >
            {price ? format(price) : '–'}
            {showHourlyPrice && !!price && (
              <Text preset="caption" color="secondary">
                {timeUnitSuffix}
              </Text>
            )}
          </Text>
          {showDiscount && !!previousPrice && (
            <Text preset="caption" weight="semibold" color="secondary" style={styles.former}>
              {format(previousPrice)}
            </Text>
          )}
        </View>
      )}
      {!isLoading && onRetry && (
        <View style={styles.retry}>
          <PriceLink text="Try again" onPress={onRetry} />
        </View>
      )}
      {!isLoading && !showHourlyPrice && (
        <PriceSummary justTheLink sections={sections} linkTitle={pricingTitle} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexShrink: 1 },
  // As high as the amount, so that the bar keeps its height.
  loader: { justifyContent: 'flex-end', height: 32, paddingBottom: presets[2] },
  // A link stands under a whole amount.
  loaderOfTotal: { marginBottom: PRICE_LINK_HEIGHT },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: presets[1] },
  retry: { alignItems: 'flex-start' },
  former: { textDecorationLine: 'line-through' },
});
