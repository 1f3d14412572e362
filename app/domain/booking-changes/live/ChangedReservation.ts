/*
 * Names the parts of a booking that the change sheets read, joined from what the shown terms, the
 * payment and the guest and time rules need. Any object with these fields will do.
 */
import type { ShownTerms } from '@/domain/booking-changes/sending/readShownTerms';
import type { PaidListing } from '@/domain/booking-changes/sending/usePaidChange';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';

/**
 * Field types are picked from the card's listing, so they follow it when it changes.
 */
type Listing = ReservationForCard['poolPrivate'];

/** The booking of a card or of the details screen. */
export type ChangedReservation = ShownTerms & {
  id: string;
  lifeguard: { id: string } | null;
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
