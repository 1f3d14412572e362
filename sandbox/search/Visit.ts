import { refuse } from '../context';
import type { Span } from '../data/availability';
import type { Party } from '../data/Booking';
import { readDay } from '../data/readDay';

export type Nullable<T> = { [Key in keyof T]?: T[Key] | null };

export type VisitInput = Nullable<
  Party & {
    date: string;
    flexibleStartDate: string;
    flexibleEndDate: string;
    weekend: string;
    start_time: string;
    end_time: string;
    flexibleDuration: number;
    flexibleStartRangeHours: number;
  }
>;

/** Who wants to come, and when. */
export interface Visit {
  party: Party;
  /** Any one of them will do. Which days make a weekend depends on the listing's clock. */
  days?: { first: number; last: number } | { weekendsAhead: number };
  /**
   * So many hours anywhere within the span, best from `start` on; without `hours`, the listing's shortest booking.
   */
  time?: Span & { hours?: number; start: number };
}

const WEEKENDS = ['this_weekend', 'next_weekend'];
const MAX_START_RANGE_HOURS = 3;

function readHour(text: string): number {
  const [, hours, minutes, half] =
    /^(0?[1-9]|1[0-2]):([0-5]\d)\s?([AP])M$/i.exec(text) ?? refuse('A time must be written like 2:30 PM.');
  return (Number(hours) % 12) + Number(minutes) / 60 + (half?.toUpperCase() === 'P' ? 12 : 0);
}

function readDays({ date, flexibleStartDate, flexibleEndDate, weekend }: VisitInput): Visit['days'] {
  if (weekend) {
    if (!WEEKENDS.includes(weekend)) refuse('Only this weekend and the next can be searched.');
    return { weekendsAhead: WEEKENDS.indexOf(weekend) };
  }
  const start = flexibleStartDate || date;
  if (!start) return undefined;
  const first = readDay(start);
  const last = flexibleStartDate && flexibleEndDate ? readDay(flexibleEndDate) : first;
  if (last < first) refuse('The last day must not be before the first.');
  return { first, last };
}

function readTime(input: VisitInput): Visit['time'] {
  const { start_time, end_time, flexibleDuration: hours } = input;
  const shift = input.flexibleStartRangeHours ?? 0;
  if (hours && (hours < 0 || hours > 24)) refuse('A booking lasts between 0 and 24 hours.');
  if (shift < 0 || shift > MAX_START_RANGE_HOURS)
    refuse(`The start can shift by ${MAX_START_RANGE_HOURS} hours at most.`);
  if (!start_time && !end_time && !hours) return undefined;

  const from = start_time ? readHour(start_time) : 0;
  // As an end, 12:00 AM is the midnight to come.
  const to = (end_time && readHour(end_time)) || 24;
  if (to <= from) refuse('The end time must be after the start time.');
  // A stay longer than its part of the day reaches over either end.
  if (hours) return { from: Math.min(from, to - hours), to: Math.max(to, from + hours), hours, start: from };
  return {
    from: from - shift,
    to: to + shift,
    hours: start_time && end_time ? to - from : undefined,
    start: from,
  };
}

/** Refuses what makes no sense. */
export function readVisit(input: VisitInput): Visit {
  const party = {
    adults: input.adults ?? 1,
    children: input.children ?? 0,
    infants: input.infants ?? 0,
    pets: input.pets ?? 0,
  };
  if (Object.values(party).some((count) => count < 0)) refuse('A number of guests cannot be negative.');
  return { party, days: readDays(input), time: readTime(input) };
}
