import { PoolAvailability } from '@/domain/availability/PoolAvailability';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { startingAmenities } from '@/domain/bookings/chosenAmenities';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';

/**
 * The step after the party and its pass: the extras or the message to the host, where either is needed, else the
 * checkout.
 */
export function planTowardsCheckout(
  params: BookingFlowParams,
  listing: BookedListing,
  { fromScreen, isReservation }: { fromScreen: string; isReservation: boolean | undefined },
) {
  if (PoolAvailability.isExistPremiumAmenities(listing)) {
    return { screen: 'SelectPremiumAmenitiesScreen', params } as const;
  }
  if (isReservation) return { screen: 'SendMessageToHost', params } as const;

  const premiumAmenities = startingAmenities(listing, params.premiumAmenities);
  return { screen: 'BookingDetailsScreen', params: { ...params, premiumAmenities, fromScreen } } as const;
}
