import { instantUpToOn, isOpenOn, isPausedOn } from '../data/availability';
import { type Booking, heldTimes } from '../data/Booking';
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
  if (day > dayIn(timeZone, now) + windowDays) return 'FUTURE_BOOKING_LIMIT';
  return blocks.some((block) => block.day === date && closesDay(block, availability))
    ? 'OVERRIDE'
    : undefined;
}

export function statusOn(listing: Listing, day: number, now: Date) {
  if (closedBy(listing, day, now)) return 'UNAVAILABLE';
  return listing.availability.blocks.some((block) => block.day === dayText(day)) ? 'PARTIAL' : 'OPEN';
}

export const modeOn = (listing: Listing, day: number): BookingMode =>
  instantUpToOn(listing, day) > 0 ? 'INSTANT_BOOK' : 'REQUEST_BOOK';

/** The listing's bookings that take some of this time, in their order, each with the hours that do. */
export const bookingsBetween = ({ id }: Listing, start: Date, end: Date, bookings: readonly Booking[]) =>
  bookings
    .filter((booking) => booking.listingId === id)
    .flatMap((booking) => {
      const held = heldTimes(booking).find((time) => time.start < end && time.end > start);
      return held ? [{ booking, held }] : [];
    })
    .sort((a, b) => a.held.start.getTime() - b.held.start.getTime());

export const bookingsOn = (listing: Listing, day: number, bookings: readonly Booking[]) =>
  bookingsBetween(
    listing,
    instantIn(listing.timeZone, day, 0),
    instantIn(listing.timeZone, day + 1, 0),
    bookings,
  );
