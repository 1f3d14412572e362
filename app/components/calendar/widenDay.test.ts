/*
 * Pins the dates that `widenDay` returns for an option and a day, in order, including spans that
 * cross the end of a month or a year and one that takes in a leap day.
 */
import { type CalendarOption, widenDay } from './widenDay';

test.each<[CalendarOption, string, string[]]>([
  ['Exact date', '2026-07-15', ['2026-07-15']],
  ['Weekend Only', '2026-07-15', []],
  ['Weekend Only', '2026-07-18', ['2026-07-18', '2026-07-19']],
  ['Weekend Only', '2026-11-01', ['2026-10-31', '2026-11-01']],
  ['±1 day', '2027-01-01', ['2026-12-31', '2027-01-01', '2027-01-02']],
  ['±2 days', '2028-02-28', ['2028-02-26', '2028-02-27', '2028-02-28', '2028-02-29', '2028-03-01']],
])('%s on %s', (option, dateString, dates) => {
  // The zeros only fill in for absent parts, and each row has all three: "2026-07-15" gives 2026,
  // 7 and 15.
  const [year = 0, month = 0, day = 0] = dateString.split('-').map(Number);
  expect(widenDay({ dateString, year, month, day }, option)).toEqual(dates);
});
