/*
 * Works out for a listing and a day whether guests can book, how, and which bookings take its
 * time. closedBy names the first reason that closes the day, and statusOn builds on it to tell
 * closed, partly blocked and open days apart. bookingsOn and takenBetween compare time slots
 * instead, with days taken in the listing's time zone.
 */
import { instantUpToOn, isOpenOn, isPausedOn, type Slot } from '../data/availability';
import { type Booking, heldTimes, holdsItsTime } from '../data/Booking';
import type { BookingMode, Listing } from '../data/Listing';
import { dayIn, dayText, instantIn } from '../data/time';
import { closesDay } from './blocks';

type Source = 'AVAILABLE_DAYS' | 'FUTURE_BOOKING_LIMIT' | 'OVERRIDE' | 'PAUSED';

/** Why nobody can book that day, whatever its hours. */
export function closedBy({ availability, timeZone }: Listing, day: number, now: Date): Source | undefined {
  const { blocks, startsOn, windowDays } = availability;
  const date = dayText(day);
  if (isPausedOn(availability, date) || (startsOn && date < startsOn)) return 'PAUSED';
  if (!isOpenOn(availability, day)) return 'AVAILABLE_DAYS';
  // With a window of 30 days and today as day 100, day 130 can still be booked and 131 cannot.
  if (day > dayIn(timeZone, now) + windowDays) return 'FUTURE_BOOKING_LIMIT';
  return blocks.some((block) => block.day === date && closesDay(block, availability))
    ? 'OVERRIDE'
    : undefined;
}

export function statusOn(listing: Listing, day: number, now: Date) {
  if (closedBy(listing, day, now)) return 'UNAVAILABLE';
  // A block found here takes only some of the opening hours, since one that covers them all was
  // caught above.
  return listing.availability.blocks.some((block) => block.day === dayText(day)) ? 'PARTIAL' : 'OPEN';
}

export const modeOn = (listing: Listing, day: number): BookingMode =>
  instantUpToOn(listing, day) > 0 ? 'INSTANT_BOOK' : 'REQUEST_BOOK';

/**
 * Slots that only touch do not overlap: 10 to 12 leaves 12 to 14 free.
 */
const overlaps = (one: Slot, other: Slot) => one.start < other.end && one.end > other.start;

const byStart = (a: Slot, b: Slot) => a.start.getTime() - b.start.getTime();

/** The visits of a day. Where one is only to be moved to, nobody comes yet. */
export function bookingsOn({ id, timeZone }: Listing, day: number, bookings: readonly Booking[]): Booking[] {
  const whole = { start: instantIn(timeZone, day, 0), end: instantIn(timeZone, day + 1, 0) };
  return bookings
    .filter((each) => each.listingId === id && holdsItsTime(each) && overlaps(each, whole))
    .sort(byStart);
}

/** What is taken of some hours of a day, in order, also by a visit that may be moved there. */
export function takenBetween(
  { id, timeZone }: Listing,
  hours: Slot,
  bookings: readonly Booking[],
): { booking: Booking; held: Slot }[] {
  const day = dayIn(timeZone, hours.start);
  // A visit at a daily price takes the whole day on which it starts, whatever the hours.
  const isTaken = ({ price, ...time }: ReturnType<typeof heldTimes>[number]) =>
    (price.isDaily && dayIn(timeZone, time.start) === day) || overlaps(time, hours);
  return bookings
    .filter(({ listingId }) => listingId === id)
    .flatMap((booking) => {
      // Gives one entry for a booking, even if several of its times match.
      const held = heldTimes(booking).find(isTaken);
      return held ? [{ booking, held }] : [];
    })
    .sort((a, b) => byStart(a.held, b.held));
}
