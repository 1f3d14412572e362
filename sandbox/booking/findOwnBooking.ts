import { type Context, refuse } from '../context';
import type { Booking, BookingChange } from '../data/Booking';
import { listingById } from '../data/lookups';

/** For the guest and the host of a booking; anybody else is refused, as for one that doesn't exist. */
export function findOwnBooking(
  id: number,
  { world, viewer }: Pick<Context, 'viewer' | 'world'>,
): { booking: Booking; side: BookingChange['by'] } {
  const booking = world.bookings.find((each) => each.id === id);
  const isHost = !!booking && listingById(world, booking.listingId).hostId === viewer?.id;
  return booking && viewer && (isHost || booking.guestId === viewer.id)
    ? { booking, side: isHost ? 'host' : 'guest' }
    : refuse("We couldn't find this reservation.");
}
