/*
 * Freezes the clock and checks which times are suggested, first for a search on that same day,
 * then for other days or none.
 */
import { suggestTime } from './suggestTime';
import { timeFilterValueToMachineInput } from './timeFilterModel';

afterEach(() => jest.useRealTimers());

// At 19:40 the start is 19 + 1.5 = 20.5 and three hours end at 23.5; from 20:20 they would end at
// 24, past the limit.
test.each([
  ['14:10', '3:00 PM', '6:00 PM'],
  ['14:30', '3:00 PM', '6:00 PM'],
  ['14:40', '3:30 PM', '6:30 PM'],
  ['19:40', '8:30 PM', '11:30 PM'],
  ['20:20', '11:00 AM', '2:00 PM'],
  ['23:50', '11:00 AM', '2:00 PM'],
  ['02:15', '11:00 AM', '2:00 PM'],
  ['04:00', '5:00 AM', '8:00 AM'],
])('today at %s it is %s to %s', (now, start_time, end_time) => {
  jest.useFakeTimers({ now: new Date(`2027-07-04T${now}:00`) });
  expect(timeFilterValueToMachineInput(suggestTime('2027-07-04'))).toMatchObject({ start_time, end_time });
});

test.each(['2027-07-03', '2027-07-05', null])('for %s it is around noon, whatever the hour', (day) => {
  jest.useFakeTimers({ now: new Date('2027-07-04T15:00:00') });
  expect(suggestTime(day)).toMatchObject({ checkInMinutes: 660, checkOutMinutes: 840 });
});
