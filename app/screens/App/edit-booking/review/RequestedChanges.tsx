import { StyleSheet, View } from 'react-native';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { haveSameIds } from '@/domain/booking-changes/haveSameIds';
import { EditAmenitiesTab } from '@/domain/booking-changes/tabs/EditAmenitiesTab';
import { EditDateTab } from '@/domain/booking-changes/tabs/EditDateTab';
import { EditGuestsTab } from '@/domain/booking-changes/tabs/EditGuestsTab';
import { changeCard } from '@/screens/App/edit-booking/changeCard';

/** Only what would be different. */
export function RequestedChanges() {
  const {
    booking,
    bookingConfig: booked,
    requestedBookingConfig: asked,
    editedFields,
  } = useEditBookingContext();
  if (!booking || !booked || !asked || !editedFields) return null;

  const { premium_amenities: amenities } = editedFields;
  const isMoved = !!(editedFields.start_datetime || editedFields.end_datetime);
  const hasOtherGuests = (['adults', 'children', 'infants', 'pets'] as const).some(
    (kind) => asked[kind] !== booked[kind],
  );
  const hasOtherAmenities = !!amenities && !haveSameIds(amenities, booking.current_premium_amenities);
  if (!isMoved && !hasOtherGuests && !hasOtherAmenities) return null;

  return (
    <View style={[changeCard, styles.rows]}>
      {isMoved && <EditDateTab userIsReviewing />}
      {hasOtherGuests && <EditGuestsTab userIsReviewing noBorder={!isMoved} />}
      {hasOtherAmenities && <EditAmenitiesTab userIsReviewing noBorder={!isMoved && !hasOtherGuests} />}
    </View>
  );
}

// The rows bring room above and below.
const styles = StyleSheet.create({ rows: { paddingVertical: 0 } });
