import { calculateTotals } from '@/domain/passes/upsell/calculateTotals';
import { findHourlyPrice } from './hourBundles';

test.each([
  ['whole dollars', 28_800, 20, 8, 45],
  ['cents that were rounded', 27_997, 30, 12, 33.33],
  ['the highest discount', 2_666, 90, 8, 33.33],
  ['no discount', 26_664, 0, 8, 33.33],
  ['a price that no whole cents lead to', 28_750, 20, 8, 28_750 / 640],
])('an hour is worked out from %s, and leads back to the price', (_, amount, discount, hours, expected) => {
  const hourlyPrice = findHourlyPrice({ price: { amount }, discount, hoursPerMonth: hours });
  expect(hourlyPrice).toBeCloseTo(expected, 9);
  const { total } = calculateTotals({ hourlyPrice, hoursPerMonth: hours }, discount);
  expect(total.toFixed(2)).toBe((amount / 100).toFixed(2));
});

test.each([
  [0, 100, 8],
  [28_800, null, 8],
  [28_800, 20, null],
])('a price of %s at %s%% off %s hours tells nothing', (amount, discount, hoursPerMonth) => {
  expect(findHourlyPrice({ price: { amount }, discount, hoursPerMonth })).toBeUndefined();
});
