import type { Cents } from '../data/countries';
import { isOffered, type Listing } from '../data/Listing';
import { spaceKinds } from '../data/tables/kinds/spaceKinds';
import { metros } from '../data/tables/metros';
import { dailyPartySizes, partySizes } from './partySizes';
import { startingPrice } from './rates';

/** In the main unit. Hosts choose among round prices. */
const STEP = 5;
/** What each size of party pays more than the one below it. */
const RISE = 0.25;
const HOURS_IN_A_DAY_RATE = 6;

const rounded = (amount: number, step = STEP) => Math.max(step, Math.round(amount / step) * step);

/** What spaces of its kind take around there, and a little more for what it has. */
function typicalHourly({ type, address, amenities }: Listing): number {
  const [low, high] = spaceKinds[type].hourly;
  const metro = metros.find(({ state, country }) => state === address.state && country === address.country);
  const extras = 1 + Math.min(amenities.filter(isOffered).length, 10) * 0.02;
  return ((low + high) / 2) * (metro?.priceLevel ?? 0.9) * extras;
}

/** For the smallest parties. */
const suggestBasePrice = (listing: Listing) => rounded(typicalHourly(listing));

/** 0 until the host has chosen one. */
export const hourlyBaseOf = ({ pricing }: Listing): Cents =>
  pricing.scheme === 'TIERED' || pricing.scheme === 'PER_GUEST' ? startingPrice(pricing) : 0;

/** They follow the host's own base price, once there is one. */
export function suggestTiers(listing: Listing) {
  const base = hourlyBaseOf(listing) / 100 || suggestBasePrice(listing);
  return partySizes.map((size, index) => ({
    ...size,
    id: index + 1,
    hourly: index === 0 ? base : risenTo(index, base),
  }));
}

const risenTo = (index: number, base: number) => rounded(base * (1 + RISE * index));

export const suggestDailyTiers = (listing: Listing) =>
  dailyPartySizes.map((size, index) => ({
    ...size,
    id: index + 1,
    daily: rounded(suggestBasePrice(listing) * HOURS_IN_A_DAY_RATE * (1 + RISE * index), 25),
  }));

const recommend = (target: number) => [rounded(target * 0.8), rounded(target * 1.25)] as const;

/** What the price chooser needs to know of one size of party. */
export function judgePrices(listing: Listing, tierId: number) {
  if (!partySizes[tierId - 1]) return undefined;
  const usual = suggestBasePrice(listing);
  const [lowest, highest] = recommend(usual);
  // Beyond these, small parties would be advised to pay more than larger ones.
  const base = Math.min(Math.max(hourlyBaseOf(listing) / 100 || usual, lowest), highest);
  const target = tierId === 1 ? usual : risenTo(tierId - 1, base);
  const [recommendedMin, recommendedMax] = recommend(target);
  return {
    minimumPrice: 2 * STEP,
    incrementMajor: STEP,
    targetPriceMajor: target,
    recommendedMin,
    recommendedMax,
    acceptableMin: rounded(target * 0.6),
    acceptableMax: rounded(target * 1.6),
    lowCeiling: recommendedMin,
    midCeiling: recommendedMax,
    guestPriceCoefficient: RISE,
  };
}
