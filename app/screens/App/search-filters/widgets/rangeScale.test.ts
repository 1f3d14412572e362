/*
 * Checks that slider positions and filter values translate into each other without loss, over
 * narrow and wide ranges.
 */
import { createRangeScale } from './rangeScale';

test.each([
  [1, 100],
  [1, 200],
  [0, 300],
  [0, 400],
  [30, 500],
  [20, 80],
  [1, 1000],
  [1000, 12_000],
  [1, 2000],
  [2024, 2030],
  [0, 1],
])('every position between %d and %d has a value of its own, and both ends are exact', (min, max) => {
  const { first, last, toPosition, toValue } = createRangeScale(min, max);
  // Both ends count, hence the 1 added to the difference.
  const positions = Array.from({ length: last - first + 1 }, (_, step) => first + step);
  const values = positions.map(toValue);

  expect([values[0], values.at(-1)]).toEqual([min, max]);
  // A repeated value or one out of order makes the two lists differ.
  expect(values).toEqual([...new Set(values)].sort((a, b) => a - b));
  expect(values.map(toPosition)).toEqual(positions);
});

test('the steps grow with the value', () => {
  const { toValue } = createRangeScale(1, 1000);
  // From position 1 to 2 the value grows by 1, from 44 to 45 by 32.
  expect([1, 2, 10, 44, 45].map(toValue)).toEqual([1, 2, 50, 968, 1000]);
});
