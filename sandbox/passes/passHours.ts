import type { Listing, Weekday } from '../data/Listing';
import type { HostPass } from '../data/Pass';
import { weekdayOf } from '../data/time';
import { isHoliday } from './holidays';

export const MORNING_ENDS = 11;

export const weekdaysOf = ({ weekends }: HostPass): Weekday[] =>
  weekends ? [1, 2, 3, 4, 5, 6, 7] : [1, 2, 3, 4];

/** The part of the listing's day in which the pass holds, in decimal hours. */
export function windowOf(pass: HostPass, { availability: { opens, closes } }: Listing) {
  return { from: opens, to: pass.morningsOnly ? Math.max(opens, Math.min(closes, MORNING_ENDS)) : closes };
}

/** Days are counted as `dayIn` does. */
export function holdsOn(pass: HostPass, { address }: Listing, day: number): boolean {
  return weekdaysOf(pass).includes(weekdayOf(day)) && (pass.holidays || !isHoliday(address.country, day));
}
