/*
 * Covers the average price, the bounds of a map and the price and unit that a listing is
 * advertised with.
 */
import type { ListingPriceFragment } from '@/core/graphql/generated';
import { searchListing } from '@/screens/App/debug/gallery/searchListing';
import { getAveragePrice, getLatLongExtrema } from './listingStatistics';
import { pricingSchemeUtils } from './pricingSchemeUtils';

test('the average is of the hourly listings alone', () => {
  const hourly = [40, 60].map((discounted_price) => searchListing({}, { discounted_price }));
  const daily = searchListing({}, { discounted_price: 500, pricing_scheme: 'DAILY_TIERED' });
  // 40 and 60 average 50; with the daily 500 it would be 200.
  expect(getAveragePrice([...hourly, daily])).toBe(50);
  expect(getAveragePrice([daily])).toBe(0);
});

test('a listing without a position does not stretch the box', () => {
  // The middle listing has 0 for both coordinates, which must not pull a bound towards 0.
  const listings = [34, 0, 35].map((at) => ({ latitude_rounded: at, longitude_rounded: -at }));
  expect(getLatLongExtrema(listings)).toEqual({
    latMinimum: 34,
    latMaximum: 35,
    lngMinimum: -35,
    lngMaximum: -34,
  });
});

test.each([
  ['PER_GUEST', 50, '/hr'],
  ['TIERED', 30, '/hr'],
  ['DAILY', 400, '/day'],
  ['DAILY_TIERED', 350, '/day'],
  ['WEEKLY', undefined, undefined],
])('a %s listing is advertised from %s%s', (pricing_scheme, amount, unit) => {
  // The candidate amounts differ, so a result tells which field was read: 50 is the full hourly
  // price and not 45, and 350 the full daily price of the tier and not 300. An unknown scheme
  // gives neither amount nor unit.
  const price = {
    pricing_scheme,
    hourly_price: 45,
    full_hourly_price: 50,
    price_tiers: [{ hourly_price: 30 }, { hourly_price: 70 }],
    daily_price: 400,
    daily_price_tiers: [{ daily_price: 300, full_daily_price: 350 }],
  } as ListingPriceFragment;
  expect(pricingSchemeUtils.defaultPriceToDisplay(price)).toBe(amount);
  expect(pricingSchemeUtils.timeUnitSuffix(pricing_scheme)).toBe(unit);
});
