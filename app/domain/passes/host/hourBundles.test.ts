/*
 * Checks that one pass is picked for a number of hours, and that an hourly price can be worked
 * back from a monthly one. The second part feeds its result to `calculateTotals`, so the two
 * calculations have to agree to the cent.
 */
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { calculateTotals } from '@/domain/passes/upsell/calculateTotals';
import { findHourlyPrice, getHourBundles } from './hourBundles';

const bundle = (state: string, createdAt: string, discount: number) =>
  ({ type: 'FIXED_HOURS', hoursPerMonth: 8, state, createdAt, discount }) as HostPassV2;

test.each([
  ['the newest of those off sale', bundle('INACTIVE', '2027-06-02T00:00:00Z', 20)],
  ['the one on sale', bundle('ACTIVE', '2027-01-01T00:00:00Z', 20)],
])('of a pass and what it has replaced, %s counts, however they are listed', (_, current) => {
  // Both are older than the first case's pass but newer than the second's, so there being on sale
  // has to outweigh the date.
  const replaced = ['2027-05-01T00:00:00Z', '2027-06-01T23:00:00Z'].map((at) => bundle('INACTIVE', at, 50));
  for (const passes of [
    [current, ...replaced],
    [...replaced, current],
  ])
    expect(getHourBundles(passes)).toEqual([current]);
});

// 28,800 cents at 20% off 8 hours is 6.4 hours paid, so 4,500 cents each. For 28,750 the nearest
// whole cents, 4,492, give back 28,749, so the unrounded quotient is kept.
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
