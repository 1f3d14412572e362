/*
 * Sets the clock to times from early morning to late evening and checks the hours that today still
 * offers.
 */
import { getTimeBounds } from './getTimeBounds';

afterEach(() => jest.useRealTimers());

test.each([
  ['02:10', [5, 23.5]],
  ['04:45', [5, 23.5]],
  ['05:30', [5.5, 23.5]],
  ['14:10', [14.5, 23.5]],
  ['14:40', [15, 23.5]],
  ['22:30', [22.5, 23.5]],
  ['22:40', [23, 23.5]],
  ['23:10', [23, 23.5]],
  ['23:40', [23, 23.5]],
])('at %s today offers %j', (time, expected) => {
  // A date and time without an offset is read as local time, which is also what getHours returns.
  jest.useFakeTimers({ now: new Date(`2031-07-20T${time}`) });
  expect(getTimeBounds(true)).toEqual(expected);
});
