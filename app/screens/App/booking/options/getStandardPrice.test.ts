/*
 * Checks which price getStandardPrice shows for a party, by the hour and by the day, and in what
 * order it falls back: the tier with fees, the tier without, then the price for any party.
 */
import type { ListingPriceFragment } from '@/core/graphql/generated';
import { getStandardPrice } from './getStandardPrice';

const hourly = {
  pricing_scheme: 'TIERED',
  price_tiers: [
    { min_guests: 1, max_guests: 2, hourly_price: 40, full_hourly_price: 44 },
    { min_guests: 3, max_guests: 6, hourly_price: 52.3 },
  ],
};
/**
 * The middle tier has no price of its own, so a party of 5 falls through to 300, while 12 guests
 * get 440 because the price with fees wins over 400.
 */
const daily = {
  pricing_scheme: 'DAILY_TIERED',
  daily_price: 300,
  daily_price_tiers: [
    { min_guests: 1, max_guests: 4, daily_price: 250 },
    { min_guests: 5, max_guests: 9, daily_price: null },
    { min_guests: 10, max_guests: 15, daily_price: 400, full_daily_price: 440 },
  ],
};
const perGuest = { pricing_scheme: 'PER_GUEST', hourly_price: 32, full_hourly_price: 35, price_tiers: [] };

test.each([
  ['its tier', hourly, 3, 52.3, '/ hr'],
  ['all fees, where the server tells them', hourly, 2, 44, '/ hr'],
  ['the last tier, if it is larger than any', hourly, 12, 52.3, '/ hr'],
  ['a day', daily, 4, 250, '/ day'],
  ['all fees of a day', daily, 12, 440, '/ day'],
  ['the price of the day, where the tier has none', daily, 5, 300, '/ day'],
  ['the price of the hour, where it is per guest', perGuest, 2, 35, '/ hr'],
  ['the price of the day, where it is for any party', { ...daily, daily_price_tiers: [] }, 2, 300, '/ day'],
  ['nothing, where there are no prices', { pricing_scheme: 'TIERED', price_tiers: [] }, 2, undefined, '/ hr'],
])('a party pays %s', (_what, price, guests, amount, unit) => {
  // The fixtures hold just the fields that matter here, hence the cast.
  expect(getStandardPrice(price as unknown as ListingPriceFragment, guests)).toEqual({ amount, unit });
});
