import type { Booking } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { dayIn, hourIn } from '../data/time';

/**
 * On the day of a booking its host expects the guest anyway: a change needs no notice, and while the stay runs its
 * own hours are not past. Once it is over, its own hours are all that is left of it, for a host who refunds some. Give
 * `freeSpans` and its like this listing and this moment, without the booking itself.
 */
export function freeForChange(listing: Listing, { start, end }: Booking, day: number, now: Date) {
  const { timeZone, availability } = listing;
  const isOver = end <= now;
  const own = dayIn(timeZone, start);
  if (own !== day) return { listing: isOver ? closed(listing) : listing, now };
  if (!isOver)
    return {
      listing: { ...listing, availability: { ...availability, noticeHours: 0 } },
      now: start < now ? start : now,
    };
  const opens = hourIn(timeZone, start);
  const closes = (dayIn(timeZone, end) - own) * 24 + hourIn(timeZone, end);
  return { listing: { ...listing, availability: { ...alwaysOpen(listing), opens, closes } }, now: start };
}

const closed = (listing: Listing): Listing => ({
  ...listing,
  availability: { ...listing.availability, days: [] },
});

/** Whatever the host has changed since. */
const alwaysOpen = ({ availability }: Listing): Listing['availability'] => ({
  ...availability,
  days: [1, 2, 3, 4, 5, 6, 7],
  minHours: 0.5,
  bufferMinutes: 0,
  noticeHours: 0,
  pause: null,
  season: null,
  blocks: [],
});
