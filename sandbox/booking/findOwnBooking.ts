import { type Context, refuse, requireUser } from '../context';
import type { Booking, BookingChange } from '../data/Booking';
import { listingById } from '../data/lookups';

/** For the guest and the host of a booking; anybody else is refused, as for one that doesn't exist. */
export function findOwnBooking(
  id: number,
  context: Context,
): { booking: Booking; side: BookingChange['by'] } {
  const { world } = context;
  const viewer = requireUser(context);
  const booking = world.bookings.find((each) => each.id === id);
  if (booking && listingById(world, booking.listingId).hostId === viewer.id) return { booking, side: 'host' };
  return booking?.guestId === viewer.id
    ? { booking, side: 'guest' }
    : refuse("We couldn't find this reservation.");
}
