import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { chosenByDefault } from '@/domain/bookings/chosenAmenities';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { getAvailableMemberships } from '@/domain/passes/booking/getAvailableMemberships';

type Choice = Required<Pick<BookingConfig, 'selectedDate' | 'startTime' | 'endTime'>>;

/** One adult is what every listing starts with, and so no answer yet. */
const isOneAdult = ({ adults, children, infants, pets }: BookingConfig) =>
  adults === 1 && !children && !infants && !pets;

/** With the day and the times known: the step that comes next, and what it is handed. */
export function planNextStep(received: BookingFlowParams, choice: Choice, isReservation: boolean) {
  const { pool, guestPass, availablePasses } = received;
  const bookingConfig: BookingConfig = { ...partyOf(received), ...choice };
  const params: BookingFlowParams = {
    ...bookingConfig,
    bookingId: received.bookingId,
    instantOverride: received.instantOverride,
    pool,
    promoInfo: received.promoInfo,
    guestPass,
    availablePasses,
    lfl: received.lfl,
    premiumAmenities: chosenByDefault(received.premiumAmenities),
    fromScreen: 'SelectDateTimeScreen',
  };
  const withListing: BookingFlowParams = { ...params, listing: pool, poolId: pool?.id };

  // Also for an extra that is switched off: the next step then has nothing to ask, and goes on.
  const hasPaidAmenities = !!pool?.enabled_premium_amenities.some(
    ({ price_amount }) => (price_amount ?? 0) > 0,
  );
  if (received.hasPartyStep || isOneAdult(bookingConfig))
    return { screen: 'SelectGuestsScreen', params: withListing } as const;
  if (hasPaidAmenities) return { screen: 'SelectPremiumAmenitiesScreen', params } as const;
  if (isReservation) return { screen: 'SendMessageToHost', params: withListing } as const;
  const hasOffer = getAvailableMemberships(availablePasses, guestPass, bookingConfig).length > 0;
  return { screen: hasOffer ? 'SelectMembershipScreen' : 'BookingDetailsScreen', params } as const;
}
