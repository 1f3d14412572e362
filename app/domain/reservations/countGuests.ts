import type { Reservation } from './reservationDetails';

type Party = Pick<Reservation, 'adult_guests' | 'children_guests' | 'infant_guests' | 'pet_guests'>;

/** Everybody who comes to a booking, pets included. */
export const countGuests = ({ adult_guests, children_guests, infant_guests, pet_guests }: Party) =>
  adult_guests + children_guests + infant_guests + pet_guests;
