import { type Booking, holdsItsTime } from './Booking';
import type { Listing } from './Listing';
import { dayIn, dayText, HOUR, hourIn, shifted, weekdayOf } from './time';

/** Decimal hours on the listing's clock. */
export interface Span {
  from: number;
  to: number;
}

/**
 * The one place that says what is free: the stretches of a day in which a new booking may lie, in order.
 * `bookings` are the listing's own, of any status. Whether the listing is on offer is the caller's question.
 */
export function freeSpans(listing: Listing, day: number, bookings: readonly Booking[], now: Date): Span[] {
  const { timeZone, availability } = listing;
  const { days, opens, closes, minHours, bufferMinutes, noticeHours, windowDays, pause } = availability;
  if (!days.includes(weekdayOf(day)) || day > dayIn(timeZone, now) + windowDays) return [];
  if (pause && pause.from <= dayText(day) && dayText(day) <= pause.to) return [];

  // Read off the clock rather than counted from midnight, which is an hour out when the clocks change.
  const hourOf = (instant: Date) => (dayIn(timeZone, instant) - day) * 24 + hourIn(timeZone, instant);
  const buffer = bufferMinutes / 60;
  const taken = bookings
    .filter(holdsItsTime)
    .map(({ start, end }) => ({ from: hourOf(start) - buffer, to: hourOf(end) + buffer }))
    .sort((a, b) => a.from - b.from);

  const spans: Span[] = [];
  let earliest = Math.max(opens, hourOf(shifted(now, noticeHours * HOUR)));
  for (const next of [...taken, { from: closes, to: closes }]) {
    // Bookings begin and end on the half hour.
    const span = { from: Math.ceil(earliest * 2) / 2, to: Math.floor(Math.min(next.from, closes) * 2) / 2 };
    if (span.to - span.from >= minHours) spans.push(span);
    earliest = Math.max(earliest, next.to);
  }
  return spans;
}
