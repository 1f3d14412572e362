/*
 * Checks that a season crossing the new year keeps its starting year through its last day and
 * moves on the day after.
 */
import { seasonAround } from './seasonAround';

test.each([
  ['its first day', new Date(2026, 10, 1), 2026],
  ['its last day, in the new year', new Date(2027, 2, 31), 2026],
  ['the day after it', new Date(2027, 3, 1), 2027],
])('a season from November to March, asked on %s', (_, today, year) => {
  expect(seasonAround({ firstMonth: 11, months: 5 }, today)).toEqual({
    startDate: new Date(year, 10, 1),
    endDate: new Date(year + 1, 2, 31),
  });
});
