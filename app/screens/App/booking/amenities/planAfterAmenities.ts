/*
 * Picks the screen after the extras and builds its parameters, without navigating itself. A
 * reservation is looked at first, then a pass in `upsellPassInfo`, and only then whether this is a
 * change or a new booking.
 */
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { BookingConfig, CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { chosenOf } from '@/domain/bookings/chosenAmenities';

/** The step after the extras, and its parameters. */
export function planAfterAmenities(
  received: BookingFlowParams,
  bookingConfig: BookingConfig,
  amenities: CheckoutAmenity[],
  isReservation: boolean | undefined,
) {
  const { upsellPassInfo } = received;
  const isChange = received.fromScreen === 'Summary';
  // Split off so that the message to the host goes without it; the last return puts it back.
  const { flexibleDuration, ...visit } = bookingConfig;
  const params: BookingFlowParams = {
    ...visit,
    bookingId: received.bookingId,
    instantOverride: received.instantOverride,
    hasAllHours: received.hasAllHours,
    pool: received.pool ?? received.listing,
    premiumAmenities: isChange ? chosenOf(amenities) : amenities,
    isReservation,
    promoInfo: received.promoInfo,
    guestPass: received.guestPass,
    withoutPass: received.withoutPass,
    fromScreen: 'SelectPremiumAmenitiesScreen',
    availablePasses: received.availablePasses,
    lfl: received.lfl,
  };
  if (isReservation) return { screen: 'SendMessageToHost', params: { ...params, upsellPassInfo } } as const;

  // Whether its trial can begin with the booking is for the checkout to say, where that can still change.
  if (upsellPassInfo) {
    // Hands on what was received, `fromScreen` included, with only the extras replaced, so
    // `params` is not used here.
    return { screen: 'BookingDetailsScreen', params: { ...received, premiumAmenities: amenities } } as const;
  }
  const screen = isChange ? 'Summary' : 'BookingDetailsScreen';
  return { screen, params: { ...params, flexibleDuration } } as const;
}
