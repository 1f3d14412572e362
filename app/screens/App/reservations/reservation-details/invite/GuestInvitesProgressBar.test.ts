/*
 * Checks that shares are rounded, and that 39 of 40, or 98 percent, stays at 95.
 */
import { getFill } from './GuestInvitesProgressBar';

test.each([
  [0, 3, 0],
  [1, 3, 33],
  [2, 3, 67],
  [19, 20, 95],
  [39, 40, 95],
])('%i of %i fill %i percent', (joined, places, fill) => {
  expect(getFill(joined, places)).toBe(fill);
});
