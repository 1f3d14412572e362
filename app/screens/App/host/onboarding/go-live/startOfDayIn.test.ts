/*
 * Checks the start of a day around clock changes, where midnight may be missing or come twice.
 */
import { startOfDayIn } from './startOfDayIn';

// Havana has midnight at 04:00Z and again at 05:00Z that day; the earlier one counts.
test.each([
  ['in winter', 'America/Los_Angeles', '2026-12-20', '2026-12-20T08:00:00.000Z'],
  ['where it is summer then', 'Australia/Sydney', '2026-12-20', '2026-12-19T13:00:00.000Z'],
  ['whose clocks change at two', 'America/Los_Angeles', '2027-03-14', '2027-03-14T08:00:00.000Z'],
  ['that begins at one', 'America/Santiago', '2026-09-06', '2026-09-06T04:00:00.000Z'],
  ['with two midnights', 'America/Havana', '2026-11-01', '2026-11-01T04:00:00.000Z'],
])('a day %s (%s, %s) begins at %s', (_, zone, day, instant) => {
  expect(startOfDayIn(zone, day)).toBe(instant);
});
