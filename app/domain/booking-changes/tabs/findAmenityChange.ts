import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';

type Edit = Pick<EditBookingContextValue, 'booking' | 'editedFields' | 'lastChangeRequest'>;

/** What the open change does to the extras of a booking or, with `isLast`, what its latest change did. */
export function findAmenityChange({ booking, editedFields, lastChangeRequest }: Edit, isLast = false) {
  const booked: readonly CheckoutAmenity[] = booking?.current_premium_amenities ?? [];
  // A change that leaves them alone names none.
  const other = (isLast ? lastChangeRequest : editedFields)?.premium_amenities ?? booked;
  const [before, after] = isLast ? [other, booked] : [booked, other];
  const isIn = (amenities: typeof booked) => (each: CheckoutAmenity) =>
    amenities.some(({ id }) => id === each.id);
  const wasThere = isIn(before);
  const isThere = isIn(after);
  return {
    before,
    after,
    added: after.filter((each) => !wasThere(each)),
    remaining: after.filter(wasThere),
    removed: before.filter((each) => !isThere(each)),
  };
}
