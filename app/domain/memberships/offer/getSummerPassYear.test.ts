/*
 * Checks both sides of the switch to the next year: month 8 is September, month 9 October.
 */
import { getSummerPassYear } from './getSummerPassYear';

test.each([
  [new Date(2027, 8, 30), 2027],
  [new Date(2027, 9, 1), 2028],
])('on %s the next summer pass is of %d', (now, year) => {
  expect(getSummerPassYear(now)).toBe(year);
});
