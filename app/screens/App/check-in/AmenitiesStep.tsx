import { AmenitiesToChange } from '@/domain/booking-changes/AmenitiesToChange';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';

/** The extras that can still be added at check-in. Those that are booked stay. */
export function AmenitiesStep() {
  const edit = useEditBookingContext();
  const booked = edit.booking?.current_premium_amenities.map(({ id }) => id);

  return (
    <AmenitiesToChange
      edit={edit}
      selectedAmenities={edit.pendingAmenityEdits ?? booked}
      disabledIds={booked}
      guestPass={edit.guestPass}
      onChange={edit.setPendingAmenityEdits}
    />
  );
}
