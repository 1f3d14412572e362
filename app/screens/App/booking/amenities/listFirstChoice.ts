import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { chosenByDefault } from '@/domain/bookings/chosenAmenities';

/** What is ticked when the step opens: the earlier choice and, in a new booking, whatever is free. */
export function listFirstChoice(offered: readonly CheckoutAmenity[], received: BookingFlowParams) {
  const earlier = new Map(chosenByDefault(received.premiumAmenities).map(({ id, active }) => [id, active]));
  const isNew = received.fromScreen !== 'Summary';
  return offered
    .filter(({ id, price_amount }) => earlier.get(id) ?? (isNew && price_amount === 0))
    .map(({ id }) => id);
}
