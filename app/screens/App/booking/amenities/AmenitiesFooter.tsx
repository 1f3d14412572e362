import { useAppNavigation } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { getCheckoutId } from '@/core/session/storedValues';
import { describeAmenityForTrack } from '@/domain/amenities/describeAmenityForTrack';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { toNextStep } from '@/domain/booking-entry/toNextStep';
import { updateOpenSteps } from '@/domain/booking-entry/updateOpenSteps';
import type { BookingConfig, CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { chosenOf } from '@/domain/bookings/chosenAmenities';
import { useOwnBooking } from '@/domain/bookings/useOwnBooking';
import { usePreBookingChecks } from '@/domain/bookings/usePreBookingChecks';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { PriceWave } from '@/domain/price-breakdown/PriceWave';
import { describePrice } from '@/screens/App/booking/describePrice';
import { handBack } from '@/screens/App/booking/handBack';
import { useStepPrice } from '@/screens/App/booking/useStepPrice';
import { planAfterAmenities } from './planAfterAmenities';

type Props = {
  listing: BookedListing;
  params: BookingFlowParams;
  bookingConfig: BookingConfig;
  /** With the guest's choice in `active`. Absent until they have loaded. */
  amenities?: CheckoutAmenity[];
  isLoading: boolean;
};

/** What the visit costs with its extras, and the way on. */
export function AmenitiesFooter({ listing, params, bookingConfig, amenities, isLoading }: Props) {
  const { fromScreen, upsellPassInfo } = params;
  const navigation = useAppNavigation();
  useOwnBooking();
  const { searchId } = useSearchAnalytics();
  const chosen = chosenOf(amenities ?? []);
  const ids = chosen.map(({ id }) => id);

  const summary = useStepPrice(listing, params, {
    bookingConfig,
    amenityIds: ids,
    upsellPassId: upsellPassInfo && Number(upsellPassInfo.hostPass.id),
    skip: !amenities,
  });
  // The step after the day and time does not hand on whether the host is asked.
  const check = usePreBookingChecks({
    ...bookingConfig,
    poolId: listing.id,
    timeZone: listing.time_zone,
    instantOverride: params.instantOverride,
    skip: params.isReservation !== undefined,
  });

  function navigateToNext() {
    if (!amenities || check.loading) return;
    const { updateBookingConfig, updateAmenitiesActive } = checkoutStore.getState();
    updateBookingConfig(bookingConfig);
    updateAmenitiesActive(ids);
    void trackAmenities(chosen, { listing, searchId: searchId.current, fromScreen });

    if (fromScreen !== 'Summary') updateOpenSteps(listing.id, { premiumAmenities: amenities });
    const isReservation = params.isReservation ?? !check.isInstant;
    const next = planAfterAmenities(params, bookingConfig, amenities, isReservation);
    if (next.screen === 'Summary') return handBack(next.screen, next.params);
    navigation.dispatch(toNextStep(next.screen, next.params));
  }

  const price = describePrice(summary, listing);
  return (
    <PriceWave
      buttonText="Continue"
      disabled={!amenities || check.loading}
      onPress={navigateToNext}
      {...price}
      isLoading={isLoading || price.isLoading}
    />
  );
}

type Visit = { listing: BookedListing; searchId: string; fromScreen?: string };

async function trackAmenities(chosen: readonly CheckoutAmenity[], { listing, searchId, fromScreen }: Visit) {
  const checkoutId = await getCheckoutId();
  SegmentService.client?.userSubmittedAmenity({
    currency: Localization(listing.country_code).getCurrency(),
    checkoutId,
    listingId: listing.id,
    isMultiDip: false,
    searchId,
    enteredFromReservationEdit: fromScreen === 'Summary',
    amenities: chosen.map(describeAmenityForTrack),
  });
}
