import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditTab, horizontalSpacing, type SheetHandle } from '@/components';
import { writeTimeSpan } from '@/components/utils/time/clockTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { LongBookingSmartPricingBanner } from '@/domain/pricing/smart/LongBookingSmartPricingBanner';
import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import { SmartPricingBannerTestIds } from '@/domain/pricing/smart/SmartPricingBannerTestIds';
import { useCheckoutPassPricing } from '@/screens/App/checkout/payment/passes/useCheckoutPassPricing';
import { SectionBand } from '@/screens/App/checkout/SectionBand';
import { AdvanceBookingNotice } from './AdvanceBookingNotice';
import { CheckoutAmenitiesSheet } from './CheckoutAmenitiesSheet';
import { CheckoutDateSheet } from './CheckoutDateSheet';
import { CheckoutGuestsSheet } from './CheckoutGuestsSheet';
import { getAmenitiesInfo } from './getAmenitiesInfo';
import { getGuestInfo } from './getGuestInfo';
import { trackEdit } from './trackEdit';

export type CheckoutBookingInfoProps = {
  listing: BookedListing;
  isSpecialOffer: boolean;
  /** No prices follow, so the section needs no band under it. */
  isZeroPrice: boolean;
  isPaidPartnership: boolean;
  longBookingPricing?: ParsedSmartPricingDisplay | null;
};

/** When, who and with what: each can still be changed. Shows nothing before there is a time. */
export function CheckoutBookingInfo(props: CheckoutBookingInfoProps) {
  const { listing, isSpecialOffer, isZeroPrice, isPaidPartnership, longBookingPricing } = props;
  const { searchId } = useSearchAnalytics();
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const amenities = useCheckoutStore((state) => state.amenities);
  const guestPassId = useCheckoutStore((state) => state.selectedPass?.id);
  const { includedPaidPremiumAmenityIds } = useCheckoutPassPricing(guestPassId, listing.time_zone);
  const dateSheet = useRef<SheetHandle>(null);
  const guestsSheet = useRef<SheetHandle>(null);
  const amenitiesSheet = useRef<SheetHandle>(null);

  const { selectedDate, startTime, endTime } = bookingConfig;
  if (!selectedDate || !startTime || !endTime) return null;

  const edit = (part: Parameters<typeof trackEdit>[0], sheet: RefObject<SheetHandle | null>) => () => {
    sheet.current?.present();
    void trackEdit(part, listing.id, searchId.current);
  };
  const isFixed = isSpecialOffer || isPaidPartnership;
  const party = getGuestInfo(bookingConfig);
  const hasAmenities = isSpecialOffer || listing.enabled_premium_amenities?.length > 0;

  return (
    <>
      <View style={styles.section}>
        {!isPaidPartnership && (
          <AdvanceBookingNotice
            type="shadow"
            advanceNotice={listing.advance_notice}
            date={selectedDate}
            startTime={startTime}
            timeZone={listing.time_zone}
          />
        )}
        <Text role="heading" preset="title-4" weight="bold">
          {isPaidPartnership ? 'Details' : 'Your booking'}
        </Text>
        <EditTab
          noBorder
          title={writeDay(selectedDate, 'Jul 4, 2024')}
          ctaTitle="Edit"
          subtitle={writeTimeSpan(startTime, endTime)}
          onPress={isFixed ? null : edit('date', dateSheet)}
        />
        {longBookingPricing && (
          <LongBookingSmartPricingBanner
            pricing={longBookingPricing}
            testID={SmartPricingBannerTestIds.checkoutLongBooking}
            style={styles.banner}
          />
        )}
        <EditTab
          title={party ? pluralize('guest', party.total, true) : 'Guests'}
          ctaTitle="Edit"
          subtitle={party?.subtitle}
          onPress={isFixed ? null : edit('guests', guestsSheet)}
        />
        {hasAmenities && (
          <EditTab
            title="Amenities"
            ctaTitle={isSpecialOffer ? 'View' : 'Edit'}
            subtitle={getAmenitiesInfo(amenities, includedPaidPremiumAmenityIds).subtitle}
            onPress={isPaidPartnership ? null : edit('amenities', amenitiesSheet)}
          />
        )}
      </View>
      {!isZeroPrice && <SectionBand />}
      <CheckoutDateSheet forwardRef={dateSheet} listing={listing} />
      <CheckoutGuestsSheet forwardRef={guestsSheet} listing={listing} />
      <CheckoutAmenitiesSheet forwardRef={amenitiesSheet} listing={listing} isSpecialOffer={isSpecialOffer} />
    </>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[2] },
  banner: { marginBottom: presets[3] },
});
