import type { Booking } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { dayIn } from '../data/time';

/**
 * On the day of a booking its host expects the guest anyway: a change needs no notice, and while the stay runs its
 * own hours are not past. Give `freeSpans` and its like this listing and this moment, without the booking itself.
 */
export function freeForChange(listing: Listing, { start }: Booking, day: number, now: Date) {
  if (dayIn(listing.timeZone, start) !== day) return { listing, now };
  return {
    listing: { ...listing, availability: { ...listing.availability, noticeHours: 0 } },
    now: start < now ? start : now,
  };
}
