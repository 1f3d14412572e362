/*
 * Runs the app's conversion and the sandbox marketplace's own over the same clock changes and
 * expects one instant from both.
 */
import { DAY, instantIn } from '../../../../sandbox/data/time';
import { getInstantOfHour } from './zones';

// What is priced goes out as an instant, and what is booked as a day and an hour.
test.each([
  ['America/Los_Angeles', 'before the skipped hour', '2027-03-14', 1.5, '2027-03-14T09:30Z'],
  ['America/Los_Angeles', 'in the skipped hour', '2027-03-14', 2, '2027-03-14T10:00Z'],
  ['America/Los_Angeles', 'after the skipped hour', '2027-03-14', 3.5, '2027-03-14T10:30Z'],
  ['America/Los_Angeles', 'in the hour that comes twice', '2027-11-07', 1.5, '2027-11-07T08:30Z'],
  ['America/Los_Angeles', 'after the hour that comes twice', '2027-11-07', 2, '2027-11-07T10:00Z'],
  ['America/Havana', 'in a skipped midnight', '2027-03-14', 0, '2027-03-14T05:00Z'],
  ['Australia/Sydney', 'in the skipped hour', '2027-10-03', 2.5, '2027-10-02T16:30Z'],
  ['Australia/Sydney', 'in the hour that comes twice', '2027-04-04', 2.5, '2027-04-03T15:30Z'],
  ['Australia/Sydney', 'after the hour that comes twice', '2027-04-04', 3, '2027-04-03T17:00Z'],
  ['Europe/London', 'in the skipped hour', '2027-03-28', 1.5, '2027-03-28T01:30Z'],
])('in %s, the app and the marketplace agree on a time %s', (zone, _when, date, hour, utc) => {
  // For 2:00 in Los Angeles on 14 March neither offset fits, so the one from the day before, -8
  // hours, gives 10:00Z, which clocks there show as 3:00. The marketplace side takes the day as a
  // count, and a date alone parses as UTC midnight, whatever the test machine's zone.
  const instants = [getInstantOfHour(date, hour, zone), +instantIn(zone, Date.parse(date) / DAY, hour)];
  expect(instants.map((instant) => new Date(instant))).toEqual([new Date(utc), new Date(utc)]);
});
