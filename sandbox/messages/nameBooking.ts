import { type Booking, lacksPayment } from '../data/Booking';
import { listingById } from '../data/lookups';
import { briefTime, dayIn, spokenDay } from '../data/time';
import type { World } from '../data/World';

/**
 * How a guest and a host tell one booking from another: by its day, and by its hour and its space where the two of them
 * have more on that day. An inquiry without a day has no name. `start` is another than the booking's own for what it was.
 */
export function nameBooking(world: World, booking: Booking, start = booking.start): string {
  const { id, guestId, listingId, leftOpen } = booking;
  if (leftOpen === 'day') return '';
  const { hostId, timeZone, title } = listingById(world, listingId);
  const others = world.bookings.filter((other) => {
    if (other.guestId !== guestId || other.id === id) return false;
    if (lacksPayment(other) || other.leftOpen === 'day') return false;
    const listing = listingById(world, other.listingId);
    return listing.hostId === hostId && dayIn(listing.timeZone, other.start) === dayIn(timeZone, start);
  });
  const hour = others.length > 0 && !leftOpen ? ` at ${briefTime(timeZone, start)}` : '';
  const space = others.some((other) => other.listingId !== listingId) ? ` (${title})` : '';
  return spokenDay(timeZone, start) + hour + space;
}
