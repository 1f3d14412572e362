import { isOpenOn, type Span } from '../data/availability';
import type { Listing } from '../data/Listing';
import type { GuestPass, HostPass } from '../data/Pass';
import { dayIn, weekdayOf } from '../data/time';
import { isHoliday } from './holidays';
import { beginsEarly, monthEnd } from './passSeason';
import { isTyped } from './typedPassLimits';

/** The part of the listing's day in which the pass holds, in decimal hours. */
export function windowOf({ hours }: Pick<HostPass, 'hours'>, { availability }: Listing): Span {
  const { opens, closes } = availability;
  if (!hours) return { from: opens, to: closes };
  const from = Math.min(Math.max(opens, hours.from), closes);
  return { from, to: Math.max(from, Math.min(closes, hours.to)) };
}

/**
 * The longest part of one visit that it covers: the shortest visit at least, as far as the pass holds on a day, unless
 * its host has set the length.
 */
export function visitHoursOf(
  pass: Pick<HostPass, 'hours' | 'maxVisitHours' | 'type'>,
  listing: Listing,
): number {
  const { from, to } = windowOf(pass, listing);
  const needed = isTyped(pass.type) ? 0 : Math.min(listing.availability.minHours, to - from);
  return Math.max(pass.maxVisitHours, needed);
}

type Times = Pick<HostPass, 'days' | 'hours'>;

/**
 * Whether the listing is ever open while the pass holds: nobody can use one for the mornings of a place that opens at
 * noon.
 */
export function hasItsTime({ days, hours }: Times, listing: Listing): boolean {
  const { from, to } = windowOf({ hours }, listing);
  return (
    to - from >= listing.availability.minHours && days.some((day) => listing.availability.days.includes(day))
  );
}

/** Its host may have closed them for a while only. */
export const CLOSED_AT_ITS_TIME = "At the moment, this space isn't open at the times of this pass.";

/** To be told from those that hold all day. */
export const isForMornings = ({ hours }: Pick<HostPass, 'hours'>): boolean => !!hours && hours.to <= 12;

const SATURDAY = 6;
export const holdsOnWeekends = ({ days }: Pick<HostPass, 'days'>): boolean => days.includes(SATURDAY);

/** Days are counted as `dayIn` does. */
export function holdsOn(pass: HostPass, { address }: Listing, day: number): boolean {
  return pass.days.includes(weekdayOf(day)) && (pass.holidays || !isHoliday(address.country, day));
}

/**
 * Whether a visit falls in a month of a guest's pass, past ones included. They count in days, as guests read them. One
 * that waits for its first month can't be booked with before.
 */
export function isInMonth(guestPass: GuestPass, { timeZone }: Listing, start: Date): boolean {
  if (guestPass.state === 'PENDING') return false;
  const day = dayIn(timeZone, start);
  return [guestPass, ...guestPass.pastMonths].some(
    (month) => dayIn(timeZone, month.start) <= day && day <= dayIn(timeZone, month.end),
  );
}

/** Whether a month of the pass that begins then is worth its price. The place may be closed for the season. */
export function hasDaysFrom(pass: HostPass, listing: Listing, start: Date): boolean {
  if (!hasItsTime(pass, listing) || beginsEarly(listing, start)) return false;
  const { timeZone, availability } = listing;
  const end = dayIn(timeZone, monthEnd(listing, start));
  for (let day = dayIn(timeZone, start); day <= end; day++)
    if (holdsOn(pass, listing, day) && isOpenOn(availability, day)) return true;
  return false;
}

/** Why a guest can't pay for a month of the pass that begins then. */
export function findClosure(pass: HostPass, listing: Listing, start: Date): string | undefined {
  if (!hasItsTime(pass, listing)) return CLOSED_AT_ITS_TIME;
  return hasDaysFrom(pass, listing, start)
    ? undefined
    : 'This space is closed for the season. You can buy the pass once it opens again.';
}
