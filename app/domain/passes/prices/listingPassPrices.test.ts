/*
 * Checks how a listing's monthly prices are chosen, compared and written, and how the cheapest
 * pass and the largest booking discount are found. The tests that format money set the region in
 * the shared locale store first, so that the text doesn't depend on what ran before.
 */
import { localeStore } from '@/core/localization/localeStore';
import { Region } from '@/core/localization/Region';
import {
  cheapestPassByMonthlyPrice,
  formatPassMonthlyCost,
  getListingPassDiscountDetails,
  maxListingPassBookingDiscountLabel,
} from './listingPassPrices';

// The amounts come in the order in which the function builds its result. In the third row a price
// of 0 with fees gives way to the discounted 20 without fees, but stays as the price to compare,
// so the difference of -20 is held at 0.
test.each([
  [{ monthlyPriceWithFees: 40, discountedMonthlyPriceWithFees: 30 }, [30, 40, 10]],
  [{ monthlyPriceNoFees: 25 }, [25, 25, 0]],
  [{ monthlyPriceWithFees: 0, monthlyPriceNoFees: 25, discountedMonthlyPriceNoFees: 20 }, [20, 0, 0]],
  [{ monthlyPriceWithFees: null }, [0, 0, 0]],
])('%j is shown, compared and reduced as %j', (pass, amounts) => {
  expect(Object.values(getListingPassDiscountDetails(pass))).toEqual(amounts);
});

test.each([
  [29.01, 'US', false, '$30/mo'],
  [30.000000000000004, 'US', false, '$30/mo'],
  [19.99, 'US', true, '$19.99/mo'],
  [19.99, 'AU', false, 'AUD $20/mo'],
  [undefined, 'US', false, '$0/mo'],
])('%d a month in %s is written (with cents: %s) %s', (monthlyPriceWithFees, country, keepCents, text) => {
  localeStore.setState({ region: Region.US });
  expect(formatPassMonthlyCost({ monthlyPriceWithFees }, country, keepCents)).toBe(text);
});

// The later price is 495 less 20 percent, 396. At 395.99 the first month is a cent cheaper, though
// it rounds up to the same $396; 396.004 equals 396 to the cent.
test.each([
  [356, '$356 for the first month'],
  [395.99, '$396 for the first month'],
  [396.004, '$396/mo'],
])(
  'a first month for %d of a pass that renews at 396 is written %s',
  (discountedMonthlyPriceWithFees, text) => {
    localeStore.setState({ region: Region.US });
    const pass = { monthlyPriceWithFees: 495, discount: 20, discountedMonthlyPriceWithFees };
    expect(formatPassMonthlyCost(pass, 'US')).toBe(text);
  },
);

test('of several cheapest passes the first is named', () => {
  const [dear, cheap, reduced] = [
    { monthlyPriceWithFees: 50 },
    { monthlyPriceNoFees: 30 },
    { monthlyPriceWithFees: 60, discountedMonthlyPriceWithFees: 30 },
  ];
  expect(cheapestPassByMonthlyPrice([dear, cheap, reduced])).toBe(cheap);
  expect(cheapestPassByMonthlyPrice([dear, reduced, cheap])).toBe(reduced);
  expect(cheapestPassByMonthlyPrice([])).toBeUndefined();
});

test.each([
  [[5, 15, undefined], 'Save up to 15% per booking'],
  [[0, undefined, -5], null],
  [[], null],
])('discounts of %j make the label %j', (discounts, label) => {
  expect(maxListingPassBookingDiscountLabel(discounts.map((discount) => ({ discount })))).toBe(label);
});
