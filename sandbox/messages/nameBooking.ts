import { type Booking, lacksPayment } from '../data/Booking';
import { listingById } from '../data/lookups';
import { briefTime, dayIn, spokenDay } from '../data/time';
import type { World } from '../data/World';

// A guest and a host tell one booking from another by its day, and by its hour and its space where the two of them have
// more on that day.

/** What else the same two have on the day of `start`. */
function findOthers(world: World, booking: Booking, start: Date): Booking[] {
  const { hostId, timeZone } = listingById(world, booking.listingId);
  return world.bookings.filter((other) => {
    // An offer that has moved within its day is told from what it was, which has the same id.
    if (other.guestId !== booking.guestId || other === booking) return false;
    if (lacksPayment(other) || other.leftOpen === 'day') return false;
    const listing = listingById(world, other.listingId);
    return listing.hostId === hostId && dayIn(listing.timeZone, other.start) === dayIn(timeZone, start);
  });
}

function namesAt(world: World, booking: Booking, start: Date) {
  const { listingId, leftOpen } = booking;
  const { timeZone, title } = listingById(world, listingId);
  const others = findOthers(world, booking, start);
  const hour = others.length > 0 && !leftOpen ? ` at ${briefTime(timeZone, start)}` : '';
  const isElsewhere = others.some((other) => other.listingId !== listingId);
  return { time: spokenDay(timeZone, start) + hour, space: isElsewhere ? ` (${title})` : '' };
}

/** Empty for an inquiry without a day. */
export function nameBooking(world: World, booking: Booking): string {
  if (booking.leftOpen === 'day') return '';
  const { time, space } = namesAt(world, booking, booking.start);
  return time + space;
}

/** From when to when a booking has moved. Empty where its name is still the same. */
export function nameMove(world: World, booking: Booking, from: Date): string {
  const [before, now] = [namesAt(world, booking, from), namesAt(world, booking, booking.start)];
  return before.time === now.time ? '' : `from ${before.time} to ${now.time}${before.space || now.space}`;
}
