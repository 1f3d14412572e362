import type { BookedParty } from '@/domain/reservations/readParty';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';

type Listing = ReservationForCard['poolPrivate'];

/** What is known of a booking's listing where a change of it is paid. */
export type PaidListing = Pick<Listing, 'title' | 'country_code'> & {
  user: Pick<Listing['user'], 'firstname'>;
};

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
