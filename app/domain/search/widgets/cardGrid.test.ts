/*
 * Checks the width of a card and how many columns fit in a window.
 */
import { getCardWidth, getFittingColumns } from './cardGrid';

test.each([
  [400, 3, 114.67],
  [400, 2, 178],
  [400, 1, 368],
])('in a window %i wide, each of %i cards in a row is %f wide', (window, columns, expected) => {
  expect(getCardWidth(window, columns)).toBeCloseTo(expected, 2);
});

// On the narrow phone three cards would be (320 - 32 - 24) / 3 = 88 wide, under the minimum of 96,
// so two remain.
test.each([
  ['a usual phone', 3, 390, 1, 3],
  ['a narrow phone', 3, 320, 1, 2],
  ['large type', 3, 390, 1.3, 2],
  ['huge type on a narrow phone', 2, 320, 2, 1],
  ['an unfolded phone', 2, 700, 1, 2],
])('%s: of %i columns at %i wide and type × %f, %i fit', (_, wished, window, fontScale, expected) => {
  expect(getFittingColumns(wished, window, fontScale)).toBe(expected);
});
