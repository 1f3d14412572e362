/*
 * Checks how slots are joined into runs, and how far free time reaches from a given hour.
 */
import { getFreeUntil, joinFreeTime } from './joinFreeTime';

const stretches = (...bounds: [number, number][]) => bounds.map(([start, end]) => ({ start, end }));

test('slots in any order become runs, and stay in them', () => {
  // The slot from 11 to 11.5 lies inside the one until 12 and must not pull the run's end back.
  const free = stretches([14, 15], [10, 12], [11, 11.5], [12, 13]);
  expect(joinFreeTime(free, Number)).toEqual([
    { start: 10, end: 13, slots: stretches([10, 12], [11, 11.5], [12, 13]) },
    { start: 14, end: 15, slots: stretches([14, 15]) },
  ]);
});

const DAY = stretches([9, 9.5], [9.5, 10], [11, 12]);
/** Its hour from one comes twice, so that a half hour ends before it begins. */
const LONG_NIGHT = stretches([0.5, 1], [1, 1.5], [1.5, 1], [1, 1.5], [1.5, 2], [2, 2.5]);

// Hour 10 is still found in the run from 9, whose end it is; 10.5 lies in no run and comes back
// unchanged.
test.each([
  ['up to the next gap', DAY, 9, 10],
  ['from within a slot', DAY, 11.5, 12],
  ['not from where it ends', DAY, 10, 10],
  ['nor from taken time', DAY, 10.5, 10.5],
  ['through the night on which the clocks go back', LONG_NIGHT, 0.5, 2.5],
])('free time goes on %s', (_, free, hour, until) => {
  expect(getFreeUntil(free, hour)).toBe(until);
});
