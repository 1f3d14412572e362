import { holdsItsTime } from '../data/Booking';
import type { Listing } from '../data/Listing';
import type { World } from '../data/World';

const PERCENT = 20;
const BOOKINGS = 3;

/** Off the next booking of a new listing. One that falls through leaves its discount to another. */
export function openingPercentOf({ bookings }: World, { id, hasOpeningOffer }: Listing): number {
  if (!hasOpeningOffer) return 0;
  const given = bookings.filter(
    (booking) =>
      booking.listingId === id &&
      holdsItsTime(booking) &&
      booking.price.cuts.some(({ kind }) => kind === 'opening'),
  );
  return given.length < BOOKINGS ? PERCENT : 0;
}
