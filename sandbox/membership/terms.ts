import type { Cents, Endpoint } from '../data/countries';
import { losAngeles } from '../data/tables/metros';
import { DAY, dayIn, shifted } from '../data/time';
import type { Membership } from '../data/User';

export type MembershipKind = Membership['kind'];

export const prices: Record<MembershipKind, { current: Cents; full: Cents }> = {
  SUMMER: { current: 7900, full: 12900 },
  REGULAR: { current: 1999, full: 3999 },
  NIVLO: { current: 499, full: 1999 },
};

export const names: Record<MembershipKind, string> = {
  SUMMER: 'Zerazi Ziro',
  REGULAR: 'Premium Pass',
  NIVLO: 'Nivlo Pass',
};

const [MARCH, MAY, AUGUST, SEPTEMBER] = [2, 4, 7, 8];

/** At noon in UTC, so that the guests' clocks agree on the day. */
const noon = (year: number, month: number, day: number) => new Date(Date.UTC(year, month, day, 12));

/** What is offered at this time of the year. A Premium or Nivlo pass can be had all year by who asks for it. */
export function seasonOf(now: Date): 'spring' | 'summer' | 'winter' {
  const month = now.getUTCMonth();
  if (month < MARCH || month > AUGUST) return 'winter';
  return month < MAY ? 'spring' : 'summer';
}

const HALF_YEAR = 6;

/** Whether people there think of warm water: in Australia, when the others have their summer. */
export function isColdSeason(now: Date, endpoint: Endpoint): boolean {
  const there = new Date(now);
  if (endpoint === 'au') there.setUTCMonth(now.getUTCMonth() + HALF_YEAR, 1);
  return seasonOf(there) === 'winter';
}

/** The next 30 September. */
export function seasonEnd(now: Date): Date {
  const year = now.getUTCFullYear();
  const end = noon(year, SEPTEMBER, 30);
  return now < end ? end : noon(year + 1, SEPTEMBER, 30);
}

const MONTH = 30 * DAY;

/** The Zerazi Ziro lasts for the season, anything else for a month. */
export const periodEnd = (kind: MembershipKind, start: Date) =>
  kind === 'SUMMER' ? seasonEnd(start) : shifted(start, MONTH);

/** How many have begun. A membership that was lengthened is paid for more than one. */
export const monthsUntil = (end: Date, now: Date) => Math.ceil((end.getTime() - now.getTime()) / MONTH);

/** A pause ends on 1 May of the next year, as the calendar of most guests has it. */
export function pauseEnd(pausedAt: Date): Date {
  const day = new Date(dayIn(losAngeles.timeZone, pausedAt) * DAY);
  return noon(day.getUTCFullYear() + 1, MAY, 1);
}
