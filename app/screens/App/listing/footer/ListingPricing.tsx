import { Button, presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotsLoader, horizontalSpacing } from '@/components';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { PriceSummary } from '@/domain/price-breakdown/PriceSummary';
import type { PricingDetails } from '@/domain/pricing/pricingDetailsQuery';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';
import { DiscountRow } from './DiscountRow';
import { TieredPrices } from './TieredPrices';

export type ListingPricingProps = {
  listingId?: string;
  priceDetails: Partial<PricingDetails>;
  /** The booking has a day, a start and an end. */
  hasValidBookingConfig: boolean;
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
  const [attempt, setAttempt] = useState(0);
  const summary = usePricingSummary({ ...booking, listingId, displayFees: false, refreshKey: attempt });
  if (!listingId) return null;
  if (loading || summary.loading) {
    return (
      <View style={styles.loader}>
        <DotsLoader size={8} />
      </View>
    );
  }
  if (hasValidBookingConfig && summary.sections.length > 0) {
    return <PriceSummary showTitle sections={summary.sections} />;
  }

  const { discounts = [], pricing = [], pricing_scheme } = priceDetails;
  const retry = () => {
    setAttempt(attempt + 1);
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
});
