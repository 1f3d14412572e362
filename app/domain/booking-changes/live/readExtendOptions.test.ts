/*
 * Checks which extensions the free slots after a booking's end allow, whatever the order of the
 * slots.
 */
import { readExtendOptions } from './readExtendOptions';

/** On that day's clock in Los Angeles. */
const slot = (start: string, end: string) => ({
  start: `2027-06-21T${start}:00-07:00`,
  end: end === '24:00' ? '2027-06-22T00:00:00-07:00' : `2027-06-21T${end}:00-07:00`,
});

// In the third case the gap from 22:30 to 23:00 ends the free time, so only 30 is left.
test.each([
  ['in any order', [slot('23:00', '23:30'), slot('22:00', '22:30'), slot('22:30', '23:00')], [30, 60, 90]],
  ['until midnight', [slot('22:00', '23:00'), slot('23:00', '24:00')], [60, 120]],
  ['up to the next booking', [slot('22:00', '22:30'), slot('23:00', '23:30')], [30]],
  ['not right after it', [slot('21:30', '22:00'), slot('22:30', '23:00')], []],
])('a stay until 10 PM can go on %s', (_when, slots, minutes) => {
  // 05:00 UTC on the 22nd is 22:00 on the 21st at -07:00.
  expect(readExtendOptions('2027-06-22 05:00:00', slots)).toEqual(minutes);
});
