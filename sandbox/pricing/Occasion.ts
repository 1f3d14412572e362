import type { Span } from '../data/availability';
import type { Listing, Weekday } from '../data/Listing';
import { dayIn, HOUR, hourIn, weekdayOf } from '../data/time';

/** What a discount can depend on, as far as it is known: a search may name no more than a day. */
export interface Occasion {
  /** As `dayIn` counts. */
  day: number;
  weekday: Weekday;
  /** Booked on the day itself. */
  isSameDay: boolean;
  /** Where in the day the visit lies. */
  span?: Span;
  hours?: number;
}

/** Real hours: a night in which the clocks change is longer or shorter than they show. */
export const hoursBetween = (start: Date, end: Date) => (end.getTime() - start.getTime()) / HOUR;

export function dayOccasion({ timeZone }: Listing, day: number, bookedAt: Date): Occasion {
  return { day, weekday: weekdayOf(day), isSameDay: day === dayIn(timeZone, bookedAt) };
}

export function visitOccasion(listing: Listing, start: Date, end: Date, bookedAt: Date): Occasion {
  const { timeZone } = listing;
  const day = dayIn(timeZone, start);
  return {
    span: {
      from: hourIn(timeZone, start),
      to: (dayIn(timeZone, end) - day) * 24 + hourIn(timeZone, end),
    },
    hours: hoursBetween(start, end),
    ...dayOccasion(listing, day, bookedAt),
  };
}
