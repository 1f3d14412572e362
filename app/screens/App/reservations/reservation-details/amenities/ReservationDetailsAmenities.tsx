import type { Reservation } from '@/domain/reservations/reservationDetails';

type Props = Pick<
  Reservation,
  | 'id'
  | 'current_premium_amenities'
  | 'poolPrivate'
  | 'guest_pass_id'
  | 'adult_guests'
  | 'children_guests'
  | 'infant_guests'
  | 'pet_guests'
  | 'start_datetime_utc'
  | 'end_datetime_utc'
>;

/** The extras of a booking, and for its guest those that can still be had. */
export function ReservationDetailsAmenities(_props: Props) {
  return null;
}
