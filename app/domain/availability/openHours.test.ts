/*
 * Checks two rules about open hours: whether a day keeps more than one of them, and which days
 * have no two in a row.
 */
import { getCompletelyBlockedDays } from './getCompletelyBlockedDays';
import { handlePoolUnAvailabilities } from './handlePoolUnAvailabilities';

const date = '2024-07-04';

afterEach(() => jest.useRealTimers());

// The span counts 9, 10 and 11, so blocking 9 and booking 10 leaves one. A booked 10.5 equals no
// whole hour and takes none.
test.each([
  [date, [10], false],
  [date, [10.5], true],
  ['2024-07-05', [10], true],
])(
  'from 9 to 11, with 9:00 blocked on %s and %j booked, two hours are free: %s',
  (blocked, bookingTimes, isOpen) => {
    const poolUnAvailabilities = [{ date: blocked, time: '09:00:00' }];
    const day = { date, startTime: '09:30:00', endTime: '11:00:00' };
    expect(handlePoolUnAvailabilities({ ...day, poolUnAvailabilities, bookingTimes })).toBe(isOpen);
  },
);

// At 9:30 today counts from 9 + 1 + 2 = 12, which leaves 12 and 13; at 10:30 only 13 is left. At
// 7:30 the full list still applies.
test.each([
  ['only lone hours are open', 7, [10, 12], true],
  ['two hours in a row are open', 7, [11, 12], false],
  ['the notice leaves two hours', 9, [], false],
  ['the notice leaves one hour', 10, [], true],
  ['the day is over', 20, [], true],
])('today is blocked or not when %s', (_, hour, availableTimes, isBlocked) => {
  jest.useFakeTimers({ now: new Date(2024, 6, 4, hour, 30), doNotFake: ['queueMicrotask', 'nextTick'] });
  const days = [
    { date, availableTimes },
    { date: '2024-07-05', availableTimes: [] },
  ];
  expect(getCompletelyBlockedDays(days, [9, 10, 11, 12, 13], { advance_notice: 2 })).toEqual(
    isBlocked ? [date] : [],
  );
});
