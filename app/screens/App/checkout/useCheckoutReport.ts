/*
 * Sends one analytics report per mounted checkout, as soon as its price is ready. The effect
 * watches isReady alone, and the report gathers the booking, the party, the cards and the pass
 * from the stores at that moment.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { sumGuests } from '@/components/utils/sumGuests';
import { toUtcMidnight } from '@/components/utils/time/serverTimes';
import { Type } from '@/core/analytics/plan/enums';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { Localization } from '@/core/localization/Localization';
import { getCheckoutId } from '@/core/session/storedValues';
import { userStore } from '@/core/stores/userStore';
import { trackBookingDetails } from '@/domain/booking-submission/trackBookingDetails';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { getDefaultPaymentMethod } from '@/domain/payments/cards/getDefaultPaymentMethod';

type Options = { listing: BookedListing; totalPrice: number; isReady: boolean; hasPassUpsell: boolean };

/** Reports, once its first price is known, the checkout that a guest is looking at. */
export function useCheckoutReport({ listing, totalPrice, isReady, hasPassUpsell }: Options) {
  const { searchId } = useSearchAnalytics();
  // A ref rather than state, because setting it need not render anything.
  const isReported = useRef(false);
  const checkout = useOwnCheckout();

  // As an effect event it sees the latest props without being a dependency, so a new total does
  // not run the effect again.
  const report = useEffectEvent(async () => {
    // Read before the wait for the checkout id, so a change made meanwhile does not get into the
    // report.
    const { bookingConfig, paymentMethod, selectedPass } = checkout.getState();
    const { selectedDate, startTime, endTime } = bookingConfig;
    const { adults, children, infants, pets } = partyOf(bookingConfig);
    const cards = userStore.getState().paymentMethods;
    const checkoutId = await getCheckoutId();
    // A visit from 10 to 14 is reported as 4 hours, and a missing hour counts as 0. A card counts
    // as applied only if it is the default one.
    trackBookingDetails({
      checkoutId,
      searchId: searchId.current,
      dateDisplayed: selectedDate ? toUtcMidnight(selectedDate) : null,
      isMultiDip: false,
      listingId: listing.id,
      totalAdultGuests: adults,
      totalChildren: children,
      totalInfantGuests: infants,
      totalPetGuests: pets,
      totalGuests: sumGuests(bookingConfig),
      totalPrice,
      currency: Localization(listing.country_code).getCurrency(),
      savedBookingPaymentMethod: {
        availablePaymentIds: cards.map(({ id }) => id),
        isApplied: !!paymentMethod && paymentMethod.id === getDefaultPaymentMethod(cards)?.id,
        isAvailable: cards.length > 0,
        whichPaymentApplied: paymentMethod?.id ?? null,
      },
      startHour: startTime,
      endHour: endTime,
      totalDurationHours: (endTime ?? 0) - (startTime ?? 0),
      globalListingType: mapListingTypeToTrackingProperty(listing.listingType?.name),
      hasActivePass: !!selectedPass,
      hasPassUpsellDisplayed: hasPassUpsell,
      checkoutType: Type.StandardBooking,
    });
  });

  useEffect(() => {
    if (!isReady || isReported.current) return;
    // Set before the report starts, not after it. If the price reloads and isReady turns true
    // again, nothing is sent twice.
    isReported.current = true;
    void report();
  }, [isReady]);
}
