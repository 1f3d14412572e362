/*
 * Gathers the parameters of the booking once the guest has chosen, then leaves the choice of
 * screen to planTowardsCheckout.
 */
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { planTowardsCheckout } from '@/screens/App/booking/planTowardsCheckout';

/** The step after the choice between a single booking and a trial, and its parameters. */
export function planAfterMembership(
  received: BookingFlowParams,
  listing: BookedListing,
  upsellPassInfo: UpsellPassInfo | undefined,
  isReservation: boolean | undefined,
) {
  // The received values come first so that the new ones win. An undefined upsellPassInfo therefore
  // clears a trial chosen earlier.
  const params: BookingFlowParams = {
    ...received,
    pool: listing,
    isReservation,
    fromScreen: received.fromScreen ?? 'SelectMembershipScreen',
    upsellPassInfo,
  };
  return planTowardsCheckout(params, listing, { fromScreen: 'SelectMembershipScreen', isReservation });
}
