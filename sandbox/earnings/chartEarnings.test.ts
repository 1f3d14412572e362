/*
 * Checks the last two bars and the sum of a chart, for each length of period.
 */
import { DAY } from '../data/time';
import { chartEarnings } from './chartEarnings';
import type { Earning } from './earnings';

const dayOf = (date: string) => Date.parse(date) / DAY;

/** By day, in dollars. The first of them is a Sunday, and so is today. */
const earned = Object.entries({ '2027-09-26': 10, '2027-09-27': 20, '2027-10-01': 40 }).map(
  ([date, dollars]) => ({ day: dayOf(date), amount: 100 * dollars }) as Earning,
);

// The week of Sunday, October 3 began on September 27, so it holds 20 + 40, while the 26th falls
// in the week before. A yearly chart keeps last year's bar even when it is empty.
test.each([
  ['WEEKLY', { '2027-09-20': 10, '2027-09-27': 60 }],
  ['MONTHLY', { '2027-09-01': 30, '2027-10-01': 40 }],
  ['QUARTERLY', { '2027-07-01': 30, '2027-10-01': 40 }],
  ['YEARLY', { '2026-01-01': 0, '2027-01-01': 70 }],
] as const)('a %s chart ends with %j', (period, bars) => {
  const { data_points, summary_value } = chartEarnings(earned, period, dayOf('2027-10-03'));
  expect(data_points.slice(-2)).toEqual(Object.entries(bars).map(([date, value]) => ({ date, value })));
  expect(summary_value).toBe(70);
});
