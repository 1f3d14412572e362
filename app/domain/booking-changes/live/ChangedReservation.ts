import type { PaidListing } from '@/domain/booking-changes/sending/usePaidChange';
import type { BookedParty } from '@/domain/reservations/readParty';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';

type Listing = ReservationForCard['poolPrivate'];

/** The booking of a card or of the details screen. */
export type ChangedReservation = BookedParty & {
  id: string;
  start_datetime_utc: string;
  end_datetime_utc: string;
  current_premium_amenities: { id: string }[];
  poolPrivate: PaidListing &
    Pick<
      Listing,
      | 'id'
      | 'time_zone'
      | 'max_guests'
      | 'guests_children_allowed'
      | 'guests_infants_allowed'
      | 'guests_pets_allowed'
    >;
};
