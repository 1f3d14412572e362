/*
 * Reduces a booking's terms to plain numbers, so that two plans can be compared by value and named
 * in the log.
 */
import type { BookingTerms } from '../../../sandbox/data/Booking';

/** When a booking is to be, and for how many. */
export interface Plan {
  start: number;
  end: number;
  adults: number;
}

export const planOf = ({ start, end, party }: BookingTerms): Plan => ({
  start: start.getTime(),
  end: end.getTime(),
  adults: party.adults,
});

export const isSamePlan = (one: Plan, other: Plan) =>
  one.start === other.start && one.end === other.end && one.adults === other.adults;

/**
 * Keeps month to minute, in UTC: 2027-06-21T19:00:00.000Z becomes 06-21T19:00.
 */
const write = (instant: number) => new Date(instant).toISOString().slice(5, 16);

export const namePlan = ({ start, end, adults }: Plan) => `${write(start)} to ${write(end)} with ${adults}`;
