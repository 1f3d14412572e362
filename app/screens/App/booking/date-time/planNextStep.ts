/*
 * Decides which screen follows the day and time, and builds the parameters for it without opening
 * anything itself. The conditions are tried in a fixed order and the first that holds wins: the
 * party, paid extras, a message to the host, a pass on offer, and otherwise the details.
 */
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { chosenByDefault } from '@/domain/bookings/chosenAmenities';
import { isOneAdult } from '@/domain/bookings/guests/isOneAdult';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { getAvailableMemberships } from '@/domain/passes/booking/getAvailableMemberships';

type Choice = Required<Pick<BookingConfig, 'selectedDate' | 'startTime' | 'endTime'>>;

/** The step after the day and time, and its parameters. */
export function planNextStep(
  received: BookingFlowParams,
  choice: Choice,
  isReservation: boolean | undefined,
) {
  const { pool, guestPass, availablePasses } = received;
  // The choice is spread last, so that the new day and times win.
  const bookingConfig: BookingConfig = { ...partyOf(received), ...choice };
  // Only what is named here travels on, so a parameter that a later step needs has to be added to
  // this list.
  const params: BookingFlowParams = {
    ...bookingConfig,
    bookingId: received.bookingId,
    instantOverride: received.instantOverride,
    hasAllHours: received.hasAllHours,
    pool,
    promoInfo: received.promoInfo,
    guestPass,
    withoutPass: received.withoutPass,
    availablePasses,
    upsellPassInfo: received.upsellPassInfo,
    lfl: received.lfl,
    premiumAmenities: chosenByDefault(received.premiumAmenities),
    fromScreen: 'SelectDateTimeScreen',
  };
  const withListing: BookingFlowParams = { ...params, listing: pool, poolId: pool?.id };

  // Extras that are switched off count, too: their step then says that there is nothing to add.
  const hasPaidAmenities = !!pool?.enabled_premium_amenities.some(
    ({ price_amount }) => (price_amount ?? 0) > 0,
  );
  if (received.hasPartyStep || isOneAdult(bookingConfig))
    return { screen: 'SelectGuestsScreen', params: withListing } as const;
  if (hasPaidAmenities) return { screen: 'SelectPremiumAmenitiesScreen', params } as const;
  if (isReservation) return { screen: 'SendMessageToHost', params: withListing } as const;
  // Requests have returned by now, which is why a pass is only looked for on bookings that are not
  // reservations.
  const hasOffer = getAvailableMemberships(availablePasses, guestPass, bookingConfig).length > 0;
  return { screen: hasOffer ? 'SelectMembershipScreen' : 'BookingDetailsScreen', params } as const;
}
