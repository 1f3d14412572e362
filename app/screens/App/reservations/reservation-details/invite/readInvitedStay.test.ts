/*
 * Checks that a stay stored in UTC is read in the time zone of its listing, with the day taken
 * from the local start.
 */
import { readInvitedStay } from './readInvitedStay';

const poolPrivate = { time_zone: 'Australia/Sydney' } as const;

// Sydney is ten hours ahead of UTC in July, so 03:15 becomes 13.25, and 14:00 becomes midnight,
// told as 24 and not as 0.
test.each([
  ['2027-07-03 03:15:00', '2027-07-03 14:00:00', { day: '2027-07-03', hours: [13.25, 24] }],
  ['2027-07-03 14:00:00', '2027-07-03 22:20:00', { day: '2027-07-04', hours: [24, 8 + 20 / 60] }],
])('a stay from %s UTC is told by the clocks of its place', (start, end, { day, hours }) => {
  const stay = { start_datetime_utc: start, end_datetime_utc: end, poolPrivate };
  expect(readInvitedStay(stay)).toEqual({
    reservationDate: day,
    reservationStartTime: hours[0],
    reservationEndTime: hours[1],
  });
});
