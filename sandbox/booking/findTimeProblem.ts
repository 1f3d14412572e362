/*
 * Finds the reason a guest cannot have certain hours at a listing and words it for them.
 * `findTimeProblem` asks `isFree` first and looks for a cause only when that fails, so the order
 * of its checks decides which sentence wins when several apply. `findOwnVisit` supplies the first
 * of them, the guest's own earlier booking.
 */
import { isFree, type Slot } from '../data/availability';
import { type Booking, holdsItsTime } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { dayIn, HOUR, shifted } from '../data/time';
import { hoursBetween } from '../pricing/Occasion';
import { countOf } from './countOf';

/** What the guest has booked or asked for already that is in the way of these hours. */
export function findOwnVisit(
  { id, timeZone }: Listing,
  slot: Slot,
  { bookings, guestId }: { bookings: readonly Booking[]; guestId: number },
): Booking | undefined {
  // The comparisons are strict, so visits that merely touch do not clash: 10–12 and 12–14 can both
  // stand. A daily booking takes its whole calendar day at the listing.
  const isThen = ({ price, start, end }: Booking) =>
    (start < slot.end && slot.start < end) ||
    (price.isDaily && dayIn(timeZone, start) === dayIn(timeZone, slot.start));
  return bookings.find(
    (booking) =>
      booking.listingId === id && booking.guestId === guestId && holdsItsTime(booking) && isThen(booking),
  );
}

/** Why a guest cannot have these hours, as a sentence. `bookings` are the listing's own. */
export function findTimeProblem(
  listing: Listing,
  slot: Slot,
  { bookings, guestId, now }: { bookings: readonly Booking[]; guestId: number; now: Date },
): string | undefined {
  if (isFree(listing, slot, bookings, now)) return undefined;
  const { timeZone, availability } = listing;
  const { minHours, noticeHours, windowDays } = availability;
  if (findOwnVisit(listing, slot, { bookings, guestId }))
    return 'You have already booked this space for that time.';
  if (slot.start < now) return 'This time has already begun. Please choose a later one.';
  if (hoursBetween(slot.start, slot.end) < minHours)
    return `The shortest booking here is ${countOf(minHours, 'hour')}.`;
  if (slot.start < shifted(now, noticeHours * HOUR))
    return `This host needs ${countOf(noticeHours, 'hour')} of notice. Please choose a later time.`;
  // Counted in calendar days there: with 30 days, day 130 is open on day 100, and day 131 is not.
  if (dayIn(timeZone, slot.start) > dayIn(timeZone, now) + windowDays)
    return `This space can be booked up to ${countOf(windowDays, 'day')} ahead.`;
  // Asked again without bookings, a yes means that another booking was in the way.
  return isFree(listing, slot, [], now)
    ? 'These hours are no longer free. Please choose another time.'
    : 'This space is closed at that time. Please choose another one.';
}
