/*
 * Checks the row pattern for counts from none to nine, including a last pair that lacks its second
 * picture.
 */
import { createImageRows } from './createImageRows';

test.each([
  [0, []],
  [1, [[0]]],
  [2, [[0], [1]]],
  [5, [[0], [1, 2], [3], [4]]],
  [8, [[0], [1, 2], [3], [4, 5], [6], [7]]],
  [9, [[0], [1, 2], [3], [4, 5], [6], [7, 8]]],
])('%i pictures stand in rows of one and two', (count, rows) => {
  expect(createImageRows(Array.from({ length: count }, (_, index) => index))).toEqual(rows);
});
