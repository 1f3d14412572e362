/*
 * Checks that instantIn finds the UTC instant for a zone's day and hour, and that dayIn and hourIn
 * lead back to both.
 */
import { DAY, dayIn, hourIn, instantIn } from './time';

// Los Angeles changes its clocks on March 14, so 9:30 comes an hour earlier in UTC than the day
// before.
test.each([
  ['America/Los_Angeles', '2027-03-13', 9.5, '2027-03-13T17:30:00.000Z'],
  ['America/Los_Angeles', '2027-03-14', 9.5, '2027-03-14T16:30:00.000Z'],
  ['America/Toronto', '2027-11-07', 22, '2027-11-08T03:00:00.000Z'],
  ['Australia/Sydney', '2027-01-01', 7, '2026-12-31T20:00:00.000Z'],
  ['Australia/Sydney', '2027-04-04', 7, '2027-04-03T21:00:00.000Z'],
])('%s on %s at %d is %s, and back', (zone, date, hour, utc) => {
  const day = Date.parse(date) / DAY;
  const instant = instantIn(zone, day, hour);
  expect(instant.toISOString()).toBe(utc);
  expect([dayIn(zone, instant), hourIn(zone, instant)]).toEqual([day, hour]);
});
