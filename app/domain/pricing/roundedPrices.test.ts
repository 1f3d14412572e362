/*
 * Pins down how prices are rounded up for display and when a former price or a discount may be
 * shown beside the current one. The same price pairs run through the strikethrough, membership and
 * wave discount checks, which must agree.
 */
import { Localization } from '@/core/localization/Localization';
import {
  formatPreCheckoutDisplayAmount,
  formatRoundedDisplayCurrency,
  roundUpDisplayPrice,
  shouldShowMembershipDiscount,
  shouldShowRoundedPriceWaveDiscount,
  shouldShowRoundedStrikethrough,
} from './roundedPrices';

test.each([
  [undefined, 0],
  [Number.NaN, 0],
  [25, 25],
  [24.01, 25],
  [-1.5, -1],
  [-0.5, 0],
])('%p is shown as %p', (amount, shown) => {
  // toBe tells 0 from -0, so the row for -0.5 fails if the sign survives the rounding.
  expect(roundUpDisplayPrice(amount)).toBe(shown);
});

test('a price may keep its cents where it is exact', () => {
  const { formatCurrency } = Localization('AU');
  expect(formatRoundedDisplayCurrency(formatCurrency, 42.1)).toBe('AUD $43');
  expect(formatPreCheckoutDisplayAmount(formatCurrency, 24.5, false)).toBe('AUD $24.50');
});

// 24.10 and 24.90 both show as 25.
test.each([
  [24.1, 24.9, false],
  [23.5, 24.9, true],
  [24.9, 24.9, false],
])('%p beside a former %p: struck through %p', (price, former, isShown) => {
  // The prices that the chosen mode should ignore are all 1. If they were compared instead, the
  // row with 23.5 and 24.9 would give false.
  const others = { modifiedPrice: 1, defaultPrice: 1, subtotal: 1, basePricingSubtotal: 1 };
  const hourly = { ...others, modifiedPrice: price, defaultPrice: former, showHourlyPricing: true };
  const whole = { ...others, subtotal: price, basePricingSubtotal: former, showHourlyPricing: false };
  expect(shouldShowRoundedStrikethrough(hourly)).toBe(isShown);
  expect(shouldShowRoundedStrikethrough(whole)).toBe(isShown);
  expect(shouldShowMembershipDiscount(true, price, former)).toBe(isShown);
  // An unknown eligibility comes back as undefined, not as false.
  expect(shouldShowMembershipDiscount(undefined, price, former)).toBeUndefined();
  expect(shouldShowRoundedPriceWaveDiscount(true, price, former)).toBe(isShown);
  expect(shouldShowRoundedPriceWaveDiscount(true, price, undefined)).toBe(false);
});
