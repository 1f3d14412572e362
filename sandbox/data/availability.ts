import { isDaily } from '../pricing/rates';
import { type Booking, heldTimes } from './Booking';
import { type Availability, instantGroupSizeOf, isLive, type Listing } from './Listing';
import { DAY, dayIn, dayText, HOUR, hourIn, instantIn, shifted, weekdayOf } from './time';

const HALF_HOUR = HOUR / 2;

/** Decimal hours on the listing's clock. */
export interface Span {
  from: number;
  to: number;
}

/** A season from November to March runs over the new year. */
export function isInSeason({ from, to }: { from: string; to: string }, day: string): boolean {
  return from <= to ? from <= day && day <= to : from <= day || day <= to;
}

/** The day on which a listing opens again is free, unless it has been closed for that day alone. */
export const isPausedOn = ({ pause }: Pick<Availability, 'pause'>, date: string): boolean =>
  pause !== null && pause.from <= date && (date < pause.to || date === pause.from);

/** The closed days that a host reads of and can call off. What keeps a live listing closed today comes first. */
export function plannedPause(listing: Listing, now: Date): Availability['pause'] {
  const { pause, startsOn } = listing.availability;
  const today = dayText(dayIn(listing.timeZone, now));
  return isLive(listing) && startsOn && today < startsOn ? { from: today, to: startsOn } : pause;
}

/** Whether the listing opens at all that day. */
export function isOpenOn(availability: Availability, day: number): boolean {
  const { days, season, startsOn } = availability;
  if (!days.includes(weekdayOf(day))) return false;
  const date = dayText(day);
  return (
    !isPausedOn(availability, date) &&
    !(startsOn && date < startsOn) &&
    (!season || isInSeason(season, date.slice(5)))
  );
}

/** The largest party that can book that day without asking, which the host may have set for it alone. */
export function instantUpToOn(listing: Listing, day: number): number {
  const mode = listing.availability.dayModes?.[dayText(day)];
  if (mode === 'REQUEST_BOOK') return 0;
  return mode === 'INSTANT_BOOK' ? instantGroupSizeOf(listing) || listing.maxGuests : listing.instantUpTo;
}

/**
 * The one place that says what is free: the stretches of a day in which a new booking may lie, in order.
 * `bookings` are the listing's own, of any status. Whether the listing is on offer is the caller's question.
 */
export function freeSpans(listing: Listing, day: number, bookings: readonly Booking[], now: Date): Span[] {
  const { timeZone, availability, pricing } = listing;
  const { opens, closes, minHours, bufferMinutes, noticeHours, windowDays, blocks } = availability;
  if (!isOpenOn(availability, day) || day > dayIn(timeZone, now) + windowDays) return [];

  // Read off the clock rather than counted from midnight, which is an hour out when the clocks change.
  const hourOf = (instant: Date) => (dayIn(timeZone, instant) - day) * 24 + hourIn(timeZone, instant);
  const buffer = bufferMinutes / 60;
  const date = dayText(day);
  // The others are in nobody's way, and a calendar asks for hundreds of days.
  const noon = instantIn(timeZone, day, 12).getTime();
  const isNear = ({ start, end }: Slot) => end.getTime() > noon - 2 * DAY && start.getTime() < noon + 2 * DAY;
  const held = bookings.flatMap(heldTimes).filter(isNear);
  // Whoever pays for a day has all of it: the hours only tell the host when they come and go.
  const isWhole = ({ price }: (typeof held)[number]) => price.isDaily || isDaily(pricing);
  if (held.some((time) => isWhole(time) && dayIn(timeZone, time.start) === day)) return [];

  const taken = [
    ...held.map(({ start, end }) => ({ from: hourOf(start) - buffer, to: hourOf(end) + buffer })),
    ...blocks.filter((block) => block.day === date),
  ].sort((a, b) => a.from - b.from);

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

export interface Slot {
  start: Date;
  end: Date;
}

/** The free half hours of a day. They follow the instants: where the clocks skip an hour, it has no slots. */
export function freeSlots(listing: Listing, day: number, bookings: readonly Booking[], now: Date): Slot[] {
  return freeSpans(listing, day, bookings, now).flatMap(({ from, to }) => {
    const last = instantIn(listing.timeZone, day, to);
    const slots: Slot[] = [];
    let start = instantIn(listing.timeZone, day, from);
    while (start < last) {
      const end = shifted(start, HALF_HOUR);
      slots.push({ start, end });
      start = end;
    }
    return slots;
  });
}

/** Whether a booking could lie there. */
export function isFree(
  listing: Listing,
  { start, end }: Slot,
  bookings: readonly Booking[],
  now: Date,
): boolean {
  const { timeZone, availability } = listing;
  const day = dayIn(timeZone, start);
  const from = hourIn(timeZone, start);
  const to = (dayIn(timeZone, end) - day) * 24 + hourIn(timeZone, end);
  return (
    to - from >= availability.minHours &&
    freeSpans(listing, day, bookings, now).some((span) => span.from <= from && to <= span.to)
  );
}
