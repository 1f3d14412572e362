/*
 * Checks how saved and suggested tiers are joined for a listing's guest limit, how falling prices
 * are reported, and how sizes of party are worded. One table drives the hourly and the daily
 * functions, so the two must agree on where tiers end and what they cost. In its expected texts
 * $99 marks a tier of the host's own, and any other price a suggested one.
 */
import {
  generatePriceTiers,
  getShownDailyPriceTiers,
  getShownPriceTiers,
  mapDailyDefaultTier,
  mapTier,
} from './generatePriceTiers';
import { getGuestString, getGuestStringV2 } from './guestTexts';
import { validateDailyPricing, validatePricing } from './validatePricing';

const STARTS = [1, 6, 11, 21, 41];
/**
 * Pairs each start with its end and adds 10 to the price each time: 1-5 at 30, 6-10 at 40, 11-20
 * at 50, 21-40 at 60 and 41-50 at 70. Starts and ends must stay equal in number, or a tier would
 * begin at 0.
 */
const defaults = [5, 10, 20, 40, 50].map((max_guests, index) => ({
  __typename: 'DefaultPriceTier' as const,
  id: index + 1,
  title: 'Some size',
  min_guests: STARTS[index] ?? 0,
  max_guests,
  default_price: 30 + 10 * index,
}));
/**
 * Same ranges and prices as the hourly defaults, so that the two results can be compared.
 */
const dailyDefaults = defaults.map(({ title: _title, ...tier }) => ({
  ...tier,
  __typename: 'DefaultDailyPriceTier' as const,
}));

/** The host's own tiers, at 99 each, of which the last ends at what the listing took before. */
const savedUpTo = (maxGuests: number) =>
  defaults
    .filter(({ min_guests }) => min_guests <= maxGuests)
    .map((tier) => ({ ...tier, max_guests: Math.min(tier.max_guests, maxGuests), default_price: 99 }));

// With [15, 30] the host's third tier is 11-15, so only defaults from above 15 guests are added.
// The gap up to 21 is closed by stretching that tier to 20, and 21-40 is cut to 30. With [20, 8]
// the tier from 11 is dropped and 6-10 ends at 8.
test.each<[saved: number, maxGuests: number, tiers: string]>([
  [0, 15, '1-5 $30, 6-10 $40, 11-15 $50'],
  [0, 21, '1-5 $30, 6-10 $40, 11-20 $50, 21-21 $60'],
  [0, 60, '1-5 $30, 6-10 $40, 11-20 $50, 21-40 $60, 41-60 $70'],
  [10, 30, '1-5 $99, 6-10 $99, 11-20 $50, 21-30 $60'],
  [11, 15, '1-5 $99, 6-10 $99, 11-15 $99'],
  [15, 18, '1-5 $99, 6-10 $99, 11-18 $99'],
  [15, 30, '1-5 $99, 6-10 $99, 11-20 $99, 21-30 $60'],
  [20, 8, '1-5 $99, 6-8 $99'],
  [20, 20, '1-5 $99, 6-10 $99, 11-20 $99'],
])('with prices for up to %i guests, a listing for %i has %s', (saved, maxGuests, expected) => {
  const own = savedUpTo(saved);
  // mapTier copies default_price into hourly_price, which is how 99 becomes a saved price. It also
  // marks the tier as suggested, but the joining does not look at that.
  const hourly = getShownPriceTiers(own.map(mapTier), defaults, maxGuests);
  expect(hourly.map((tier) => `${tier.min_guests}-${tier.max_guests} $${tier.hourly_price}`).join(', ')).toBe(
    expected,
  );

  const daily = getShownDailyPriceTiers(
    own.map((tier) => mapDailyDefaultTier({ ...tier, __typename: 'DefaultDailyPriceTier' })),
    dailyDefaults,
    maxGuests,
  );
  expect(daily.map((tier) => [tier.max_guests, tier.daily_price])).toEqual(
    hourly.map((tier) => [tier.max_guests, tier.hourly_price]),
  );
});

test('without default tiers there is no list, whatever is saved', () => {
  expect(generatePriceTiers(savedUpTo(10).map(mapTier), [], 10)).toBeUndefined();
  // The undefined from generatePriceTiers becomes an empty list through the default parameter of
  // endAt.
  expect(getShownPriceTiers(savedUpTo(10).map(mapTier), undefined, 10)).toEqual([]);
});

const GREATER = 'Price cannot be greater than next tier';
const LESS = 'Price cannot be less than previous tier';

// In [40, 30, 20] the middle price is both above the next and below the previous one. The second
// check overwrites the first, so tier 2 reads LESS. Equal neighbours are no problem.
test.each<[prices: number[], messages: object]>([
  [[30, 25, 40], { 1: GREATER, 2: LESS }],
  [[40, 30, 20], { 1: GREATER, 2: LESS, 3: LESS }],
  [[30, 30, 35], {}],
])('prices of %j', (prices, messages) => {
  const hourly = prices.map((hourly_price, index) => ({ price_tier_id: index + 1, hourly_price }));
  const daily = prices.map((daily_price, index) => ({ daily_price_tier_id: index + 1, daily_price }));
  expect(validatePricing(hourly)).toEqual(messages);
  expect(validateDailyPricing(daily)).toEqual(messages);
});

test('a size of party in words', () => {
  expect([getGuestString(1, 5), getGuestString(6, 10), getGuestString(1, 1)]).toEqual([
    'Up to 5 guests',
    '6 to 10 guests',
    '1 guest',
  ]);
  // Here a size from 1 keeps its "1 to", and a missing end gives no text at all.
  expect([getGuestStringV2(1, 5), getGuestStringV2(6, 6), getGuestStringV2(1)]).toEqual([
    '1 to 5 guests',
    '6 guests',
    undefined,
  ]);
});
