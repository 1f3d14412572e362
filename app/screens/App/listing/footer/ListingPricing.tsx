/*
 * Fills the price sheet with one of three views: a loader, the summary of a chosen booking, or a
 * list with one price for each size of party. The summary is fetched here from the booking, while
 * the tiers and discounts come in through priceDetails. When there is no summary to show, the list
 * takes over, and if that has no tiers either, a notice offers to load both sources again.
 */
import { Button, colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DotsLoader, horizontalSpacing } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { isPaying } from '@/domain/payments/paymentLock';
import { PriceSummary } from '@/domain/price-breakdown/PriceSummary';
import type { PricingDetails, PricingTier } from '@/domain/pricing/pricingDetailsQuery';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';
import { DiscountRow } from './DiscountRow';

export type ListingPricingProps = {
  listingId?: string;
  /**
   * May be empty when the details did not load; the missing lists then count as empty.
   */
  priceDetails: Partial<PricingDetails>;
  /** The booking has a day, a start and an end. */
  hasValidBookingConfig: boolean;
  /**
   * Covers the details the caller loads; the summary has a loading state of its own.
   */
  loading: boolean;
  bookingConfig: BookingConfig;
  promoCodeId?: string | number;
  guestPassId?: number;
  listingTimezone?: string | null;
  listingCountryCode?: string | null;
  /** Asks for the details again. */
  onRetry?(): void;
};

/** What makes up the price: of the booking, once its day and times are chosen, else of each size of party. */
export function ListingPricing({
  listingId,
  priceDetails,
  hasValidBookingConfig,
  loading,
  listingCountryCode,
  onRetry,
  ...booking
}: ListingPricingProps) {
  // Hooks have to run in the same order on each render, so this and the next one stay above the
  // early returns.
  const summary = usePricingSummary({ ...booking, listingId, displayFees: false });
  // The summary isn't asked for again while a payment is under way.
  useOnReturn(() => !isPaying() && summary.retry());
  if (!listingId) return null;
  // A summary that reloads with amounts already there keeps them on screen instead of flashing the
  // loader.
  if (loading || (summary.loading && !summary.hasAmounts)) {
    return (
      <View style={styles.loader}>
        <DotsLoader size={8} />
      </View>
    );
  }
  // A complete booking whose summary has no sections falls through to the tiers below.
  if (hasValidBookingConfig && summary.sections.length > 0) {
    return <PriceSummary showTitle sections={summary.sections} />;
  }

  // The empty defaults let the view below render without details: no tiers means the notice with
  // its button, and TieredPrices then draws nothing.
  const { discounts = [], pricing = [], pricing_scheme } = priceDetails;
  // The summary and the details are separate requests and either may have failed, so both are
  // asked again.
  const retry = () => {
    summary.retry();
    onRetry?.();
  };
  return (
    <View style={styles.details}>
      <Text role="heading" preset="title-3" weight="bold">
        Price details
      </Text>
      {discounts.length > 0 && (
        <View style={styles.discounts}>
          {discounts.map((discount) => (
            <DiscountRow key={discount.title} discount={discount} />
          ))}
        </View>
      )}
      {pricing.length === 0 && (
        <View style={styles.failure}>
          <Text color="secondary">The prices didn't load.</Text>
          <Button variant="secondary" buttonStyle="capsule" onPress={retry}>
            Try again
          </Button>
        </View>
      )}
      <TieredPrices
        pricing={pricing}
        isDailyPricing={pricingSchemeUtils.isDailyPricing(pricing_scheme)}
        countryCode={listingCountryCode}
      />
    </View>
  );
}

type TieredPricesProps = {
  pricing: readonly PricingTier[];
  /**
   * Picks which fields of a tier are read as well as the unit behind the amount, so the two can't
   * disagree.
   */
  isDailyPricing: boolean;
  countryCode?: string | null;
};

/** What each size of party pays for an hour or a day, to the cent. */
function TieredPrices({ pricing, isDailyPricing, countryCode }: TieredPricesProps) {
  const { formatCurrency } = Localization(countryCode);
  const unit = isDailyPricing ? '/day' : '/hr';
  const [first] = pricing;
  // The first tier speaks for the whole list. The loose comparison treats null and undefined
  // alike, so an empty list shows no note about the fee.
  const includesFee = (isDailyPricing ? first?.full_daily_price : first?.full_hourly_price) != null;

  return (
    <View>
      {pricing.map((tier) => {
        const base = (isDailyPricing ? tier.daily_price : tier.hourly_price) ?? 0;
        // A modified price takes precedence over the base. With a base of 75 and a modified price
        // of 60, 75 is struck through and 60 stands in blue.
        const price = tier.modified_price ?? base;
        // An equal or higher modified price is shown plainly, without a former one.
        const isDiscounted = base > price;
        // The smallest party of a tier is its key, so two tiers must not start at the same number
        // of guests.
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

/**
 * The words take the width the prices leave, so a long tier title wraps instead of pushing the
 * amount out.
 */
const styles = StyleSheet.create({
  loader: { alignItems: 'center', justifyContent: 'center', minHeight: 200 },
  details: {
    gap: presets[3],
    paddingTop: presets[3],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  discounts: { gap: presets[2] },
  failure: { alignItems: 'flex-start', gap: presets[3] },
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
