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

/** The listing's bookings that take some of that day, in their order. */
export function bookingsOn({ id, timeZone }: Listing, day: number, bookings: readonly Booking[]): Booking[] {
  const [start, end] = [instantIn(timeZone, day, 0), instantIn(timeZone, day + 1, 0)];
  const isThen = (booking: Booking) =>
    heldTimes(booking).some((held) => held.start < end && held.end > start);
  return bookings
    .filter((booking) => booking.listingId === id && isThen(booking))
    .sort((a, b) => a.start.getTime() - b.start.getTime());
}
