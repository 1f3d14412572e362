import { isOpenOn } from '../data/availability';
import type { Booking } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { dayIn, hourIn } from '../data/time';

/**
 * The listing and the moment to ask `freeSpans` and its like about when a booking is to be changed, together with all
 * other bookings. On its own day a change needs no notice, and its hours stay open though the host may have closed them
 * to others since. After the stay only these hours are left, of which a host can still refund some.
 */
export function freeForChange(
  offered: Listing,
  { start, end, formerRates }: Booking,
  day: number,
  now: Date,
) {
  // Who has booked by the hour needs no whole day, though the listing may be let by the day since.
  const listing = { ...offered, ...formerRates };
  const { timeZone, availability } = listing;
  const isOver = end <= now;
  const own = dayIn(timeZone, start);
  if (own !== day) return { listing: isOver ? closed(listing) : listing, now };

  const opens = hourIn(timeZone, start);
  const closes = (dayIn(timeZone, end) - own) * 24 + hourIn(timeZone, end);
  const minHours = isOver ? 0.5 : Math.min(availability.minHours, closes - opens);
  const terms =
    !isOver && isOpenOn(availability, day)
      ? {
          ...availability,
          opens: Math.min(availability.opens, opens),
          closes: Math.max(availability.closes, closes),
        }
      : { ...alwaysOpen(availability), opens, closes };
  return {
    listing: {
      ...listing,
      availability: { ...terms, minHours, noticeHours: 0, windowDays: Number.POSITIVE_INFINITY },
    },
    now: start < now ? start : now,
  };
}

const closed = (listing: Listing): Listing => ({
  ...listing,
  availability: { ...listing.availability, days: [] },
});

const alwaysOpen = (availability: Listing['availability']): Listing['availability'] => ({
  ...availability,
  days: [1, 2, 3, 4, 5, 6, 7],
  bufferMinutes: 0,
  pause: null,
  season: null,
  startsOn: undefined,
  blocks: [],
});
