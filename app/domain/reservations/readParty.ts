import type { Reservation } from './reservationDetails';

export type BookedParty = Pick<
  Reservation,
  'adult_guests' | 'children_guests' | 'infant_guests' | 'pet_guests'
>;

/** Who comes to a booking, as the rest of the app counts them. */
export const readParty = ({ adult_guests, children_guests, infant_guests, pet_guests }: BookedParty) => ({
  adults: adult_guests,
  children: children_guests,
  infants: infant_guests,
  pets: pet_guests,
});
