import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { chosenByDefault, isFree } from '@/domain/bookings/chosenAmenities';

type Received = Pick<BookingFlowParams, 'fromScreen' | 'premiumAmenities'>;

/**
 * What is ticked: the earlier choice and, in a new booking, whatever is free. What no longer is has to be chosen anew,
 * since nobody has agreed to its price.
 */
export function listFirstChoice(offered: readonly CheckoutAmenity[], received: Received) {
  const earlier = chosenByDefault(received.premiumAmenities);
  const isNew = received.fromScreen !== 'Summary';
  return offered
    .filter((amenity) => {
      const before = earlier.find(({ id }) => id === amenity.id);
      if (before && !(isNew && isFree(before) && !isFree(amenity))) return before.active;
      return isNew && isFree(amenity);
    })
    .map(({ id }) => id);
}
