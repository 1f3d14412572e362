/*
 * Checks the wording of distances from a fixed present, around the limits where one unit gives way
 * to the next, and then the switch between long and short wording.
 */
import {
  formatRelativeTime,
  setLongRelativeTimeWording,
  setShortRelativeTimeWording,
} from './formatRelativeTime';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

// Counts are rounded before they meet a limit: 44.4 seconds is 44, still "a few seconds", while
// 320 days is 10.5 months, rounds to 11 and so becomes a year.
test.each([
  [44.4 * 1000, 'in a few seconds'],
  [45 * 1000, 'in a minute'],
  [-44 * MINUTE, '44 minutes ago'],
  [45 * MINUTE, 'in an hour'],
  [21 * HOUR, 'in 21 hours'],
  [-22 * HOUR, 'a day ago'],
  [25 * DAY, 'in 25 days'],
  [-26 * DAY, 'a month ago'],
  [-320 * DAY, 'a year ago'],
  [600 * DAY, 'in 2 years'],
  [NaN, ''],
])('%d milliseconds from now is "%s"', (distance, text) => {
  jest.useFakeTimers({ now: new Date('2031-07-04T10:00Z') });
  expect(formatRelativeTime(Date.now() + distance)).toBe(text);
  jest.useRealTimers();
});

test('a short wording holds until the long one is set again', () => {
  jest.useFakeTimers({ now: new Date('2031-07-04T10:00Z') });
  const write = () =>
    [10 * 1000, MINUTE, -5 * MINUTE, 60 * DAY].map((distance) => formatRelativeTime(Date.now() + distance));
  // The wording is a setting of the whole module, so the long one must be set again before other
  // tests.
  setShortRelativeTimeWording();
  expect(write()).toEqual(['in seconds', 'in a minute', '5m ago', 'in 2M']);
  setLongRelativeTimeWording();
  expect(write()).toEqual(['in a few seconds', 'in a minute', '5 minutes ago', 'in 2 months']);
  jest.useRealTimers();
});
