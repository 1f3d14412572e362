import { PoolAvailability } from '@/domain/availability/PoolAvailability';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { startingAmenities } from '@/domain/bookings/chosenAmenities';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';

/** With or without a trial: the step that comes next, and what it is handed. */
export function planAfterMembership(
  received: BookingFlowParams,
  listing: ListingRecord,
  upsellPassInfo: UpsellPassInfo | undefined,
  check: { loading: boolean; isInstant: boolean },
) {
  const isReservation = !check.loading && !check.isInstant;
  const params: BookingFlowParams = {
    ...received,
    pool: listing,
    // The next step asks for itself what is not known yet.
    isReservation: check.loading ? undefined : isReservation,
    fromScreen: received.fromScreen ?? 'SelectMembershipScreen',
    upsellPassInfo,
  };
  if (PoolAvailability.isExistPremiumAmenities(listing)) {
    return { screen: 'SelectPremiumAmenitiesScreen', params } as const;
  }
  if (isReservation) return { screen: 'SendMessageToHost', params } as const;

  return {
    screen: 'BookingDetailsScreen',
    params: {
      ...params,
      premiumAmenities: startingAmenities(listing, received.premiumAmenities),
      fromScreen: 'SelectMembershipScreen',
    },
  } as const;
}
