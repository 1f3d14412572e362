import type { Cents } from '../data/countries';
import { DAY, shifted } from '../data/time';
import type { Membership } from '../data/User';

export type MembershipKind = Membership['kind'];

export const prices: Record<MembershipKind, { current: Cents; full: Cents }> = {
  SUMMER: { current: 7900, full: 12900 },
  REGULAR: { current: 1999, full: 3999 },
  NIVLO: { current: 499, full: 1999 },
};

const SEPTEMBER = 8;

/** The next 30 September. At noon in UTC, so that the guests' clocks agree on the day. */
export function seasonEnd(now: Date): Date {
  const endIn = (year: number) => new Date(Date.UTC(year, SEPTEMBER, 30, 12));
  const year = now.getUTCFullYear();
  return now < endIn(year) ? endIn(year) : endIn(year + 1);
}

export const periodEnd = (kind: MembershipKind, now: Date) =>
  kind === 'SUMMER' ? seasonEnd(now) : shifted(now, 30 * DAY);
