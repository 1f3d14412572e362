import { AmenitiesSelector } from '@/domain/amenities/AmenitiesSelector';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { Reservation } from '@/domain/reservations/reservationDetails';

/** The extras that can be had at that time. Those that are booked stay. */
export function AmenitiesStep({ reservation }: { reservation: Reservation }) {
  const { id, poolPrivate: listing, current_premium_amenities } = reservation;
  const { availableAmenities, bookingConfig, pendingAmenityEdits, setPendingAmenityEdits } =
    useEditBookingContext();
  const booked = current_premium_amenities.map((amenity) => amenity.id);

  return (
    <AmenitiesSelector
      scrollEnabled={false}
      selectedAmenities={pendingAmenityEdits ?? booked}
      disabledIds={booked}
      listingAmenities={availableAmenities}
      bookingConfig={bookingConfig}
      bookingId={id}
      listingTimezone={listing.time_zone}
      listingCountryCode={listing.country_code}
      onChange={setPendingAmenityEdits}
    />
  );
}
