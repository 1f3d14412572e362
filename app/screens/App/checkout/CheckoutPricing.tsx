/*
 * Draws the price section of the checkout from a summary that the caller has fetched. A free
 * booking gets no prices, only the warning about its pass if there is one. Without amounts the
 * section is a skeleton while loading and disappears afterwards; with amounts it shows the total
 * and the breakdown. Opening the breakdown also reports the price to analytics.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, SkeletonLoader } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { getCheckoutId } from '@/core/session/storedValues';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { MembershipGettingChargedWarning } from '@/domain/price-breakdown/MembershipGettingChargedWarning';
import { PriceSummary } from '@/domain/price-breakdown/PriceSummary';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { SectionBand } from './SectionBand';

type Props = {
  listing: BookedListing;
  pricingSummary: PricingSummaryResult;
  /** The booking costs nothing, and so has no prices to show. */
  isZeroPrice: boolean;
  /** What the booking charges for its pass, as text. */
  passCharge?: string;
};

/** What the booking costs. */
export function CheckoutPricing({ listing, pricingSummary, isZeroPrice, passCharge }: Props) {
  const { searchId } = useSearchAnalytics();
  const hasCustomPrice = useCheckoutStore((state) => !!state.customPrice);
  // Is false when the charge is missing or an empty text. React draws nothing for false, so the
  // value can stand in both branches below. A booking that is free itself can still charge for its
  // pass, which is why the first branch needs it too.
  const warning = !!passCharge && <MembershipGettingChargedWarning charge={passCharge} />;
  if (isZeroPrice) {
    return (
      <>
        {warning && <View style={styles.section}>{warning}</View>}
        <SectionBand />
      </>
    );
  }

  const { guestTotal, sections, securityDepositAmount, hasAmounts, loading } = pricingSummary;
  // The footer tells why there is no price.
  if (!hasAmounts && !loading) return null;
  // Currency and format follow the country of the listing, not that of the guest.
  const region = Localization(listing.country_code);

  // Reports the price as it was in the render whose breakdown was opened, even if a new one
  // arrives while the checkout id is read. The pricing scheme decides which of the hourly and the
  // daily price is null. Missing hours or amenities count as 0, and the fees are added up: 10 for
  // extra guests and 6 for service are reported as 16.
  async function reportBreakdown() {
    const { basePricing, amenityPricing, extraGuestFee, serviceFee } = pricingSummary;
    const price = listing.currentPoolPrice;
    const isDaily = pricingSchemeUtils.isDailyPricing(price?.pricing_scheme);
    const checkoutId = await getCheckoutId();
    SegmentService.client?.userPressedTotalBreakdownCheckoutConfirmation({
      checkoutId,
      hourlyPrice: isDaily ? null : basePricing?.hourly_rate,
      dailyPrice: isDaily ? pricingSchemeUtils.defaultPriceToDisplay(price) : null,
      isMultiDip: false,
      listingId: listing.id,
      numberHours: basePricing?.duration_hours ?? 0,
      currency: region.getCurrency(),
      totalAmenityFees: amenityPricing?.amount ?? 0,
      totalFees: extraGuestFee + serviceFee,
      totalPrice: guestTotal,
      searchId: searchId.current,
    });
  }

  // Amounts that are being fetched again stay readable but faded; the skeleton is only for the
  // time before the first ones.
  return (
    <>
      <View style={[styles.section, loading && hasAmounts && styles.stale]}>
        <View style={styles.header}>
          <Text role="heading" preset="title-4" weight="bold">
            Total
          </Text>
          {hasAmounts ? (
            <Text preset="title-4" weight="bold">
              {region.formatCurrency(guestTotal, { showZeroCents: true })}
            </Text>
          ) : (
            <SkeletonLoader width={96} height={24} />
          )}
        </View>
        <PriceSummary
          isCondensedWithoutBold
          sections={sections}
          showInfo={hasCustomPrice}
          listing={listing}
          securityDepositAmount={securityDepositAmount}
          customOpenPriceBreakdownSheet={() => void reportBreakdown()}
        />
        {warning}
      </View>
      <SectionBand />
    </>
  );
}

const styles = StyleSheet.create({
  stale: { opacity: 0.5 },
  section: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[4] },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: presets[3] },
});
