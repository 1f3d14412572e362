import { isOffered } from '@/domain/bookings/chosenAmenities';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Booking = Pick<Reservation, 'current_premium_amenities' | 'poolPrivate'>;
export type ListedAmenity = NonNullable<Reservation['current_premium_amenities']>[number] & {
  selected: boolean;
};

/**
 * The booked ones first, also those that the listing has stopped selling, then what can still be had. Unless it is
 * known, that is all that the listing offers.
 */
export function listAmenities(
  { current_premium_amenities, poolPrivate }: Booking,
  isHost: boolean,
  bookableIds?: readonly string[],
): ListedAmenity[] {
  const booked = current_premium_amenities ?? [];
  if (isHost) {
    return booked
      .filter(({ is_pending_approval }) => !is_pending_approval)
      .map((amenity) => ({ ...amenity, selected: true }));
  }
  const isBooked = ({ id }: { id: string }) => booked.some((each) => each.id === id);
  const bookable = (poolPrivate.enabled_premium_amenities ?? []).filter(
    (amenity) => isOffered(amenity) && !isBooked(amenity) && (bookableIds?.includes(amenity.id) ?? true),
  );
  return [
    ...booked.map((amenity) => ({ ...amenity, selected: true })),
    ...bookable.map((amenity) => ({ ...amenity, selected: false })),
  ];
}
