/*
 * Checks how picking one discount moves the others, starting each time from the defaults of 20, 30
 * and 40 percent.
 */
import { changeDiscount, DEFAULT_MEMBERSHIP_DISCOUNTS } from './tierDiscounts';

// Each row holds the tier, the picked percentage and the expected discounts for 8, 12 and 16
// hours. Picking 80 for 8 hours pushes 12 to 90, and 16 can only reach the cap of 90 as well.
test.each([
  [8, 30, [30, 40, 50]],
  [8, 80, [80, 90, 90]],
  [8, 90, [90, 90, 90]],
  [12, 20, [20, 20, 40]],
  [12, 10, [10, 10, 40]],
  [12, 90, [20, 90, 90]],
  [16, 30, [10, 20, 30]],
  [16, 20, [10, 10, 20]],
  [16, 10, [10, 10, 10]],
] as const)('%s hours at %s%% off leave more hours never dearer', (hours, percent, expected) => {
  // Object.values lists integer-like keys in ascending order, so the result always reads 8, 12,
  // 16, whichever tier was changed.
  expect(Object.values(changeDiscount(DEFAULT_MEMBERSHIP_DISCOUNTS, hours, percent))).toEqual(expected);
});
