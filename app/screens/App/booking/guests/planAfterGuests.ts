/*
 * Decides where a booking goes once the party is known, and gathers the params for that step. They
 * are built once, before the branches, so the three ways out start from the same set. A partner's
 * listing leaves first, then a visit for which a membership can be offered. What remains goes to
 * planTowardsCheckout, which picks among the extras, the message to the host and the checkout.
 */
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { GuestCounts } from '@/domain/bookings/guests/guestRows';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { getAvailableMemberships } from '@/domain/passes/booking/getAvailableMemberships';
import { planTowardsCheckout } from '@/screens/App/booking/planTowardsCheckout';

/** The step after the party, and its parameters. */
export function planAfterGuests(
  received: BookingFlowParams,
  listing: BookedListing,
  counts: GuestCounts,
  isReservation: boolean | undefined,
) {
  const { selectedDate, startTime, endTime, guestPass, availablePasses, premiumAmenities = [] } = received;
  // Fields are named one by one, so the guest counts in received stay behind: if it holds 2 adults
  // and counts holds 3, the next step gets 3.
  const params: BookingFlowParams = {
    ...counts,
    selectedDate,
    startTime,
    endTime,
    flexibleDuration: received.flexibleDuration,
    bookingId: received.bookingId,
    instantOverride: received.instantOverride,
    hasAllHours: received.hasAllHours,
    pool: listing,
    premiumAmenities,
    isReservation,
    promoInfo: received.promoInfo,
    guestPass,
    withoutPass: received.withoutPass,
    availablePasses,
    upsellPassInfo: received.upsellPassInfo,
    isPartnershipListing: received.isPartnershipListing,
    lfl: received.lfl,
  };

  // At a partner's listing the party is chosen first, and the day after that.
  if (received.isPartnershipListing) return { screen: 'SelectDateTimeScreen', params } as const;
  // Passes are looked up for the new party and the visit as it stands.
  const offers = getAvailableMemberships(availablePasses, guestPass, {
    ...counts,
    selectedDate,
    startTime,
    endTime,
  });
  if (offers.length > 0) return { screen: 'SelectMembershipScreen', params } as const;
  return planTowardsCheckout(params, listing, { fromScreen: 'SelectGuestsScreen', isReservation });
}
