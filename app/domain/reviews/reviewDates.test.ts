/*
 * Checks the age limit and the written dates of reviews against a fixed clock, including dates
 * that are missing or can't be read.
 */
import { is3orMoreMonthsOld } from './is3orMoreMonthsOld';
import { writeRecentDay, writeTimeSince } from './reviewDates';

// Months count from 0, so this is July 4, 10:00. Three months earlier is April 4, 10:00: April 3
// is old, April 5 isn't.
beforeEach(() => jest.useFakeTimers({ now: new Date(2031, 6, 4, 10) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2031-04-03 10:00:00', true, ''],
  ['2031-04-05 10:00:00', false, 'Apr 5, 2031'],
  ['2031-04-05T10:00:00Z', false, ''],
  ['last spring', false, ''],
  ['', false, ''],
  [null, false, ''],
])('a review of %j is old: %s, and shows "%s"', (date, isOld, day) => {
  expect(is3orMoreMonthsOld(date)).toBe(isOld);
  expect(writeRecentDay(date)).toBe(day);
});

test.each([
  ['2031-07-01 09:00:00', '3 days ago'],
  ['2031-06-01 09:00:00', 'about 1 month ago'],
  ['soon', ''],
])('%s is "%s"', (date, text) => {
  expect(writeTimeSince(date)).toBe(text);
});
