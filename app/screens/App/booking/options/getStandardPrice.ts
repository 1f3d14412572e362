import type { ListingPriceFragment } from '@/core/graphql/generated';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';

type Tier = { min_guests: number; max_guests: number };

const tierFor = <Found extends Tier>(tiers: readonly Found[] | null | undefined, guests: number) =>
  tiers?.find(({ min_guests, max_guests }) => min_guests <= guests && guests <= max_guests) ?? tiers?.[0];

/** What an hour or a day costs a party before there is a time, without fees. */
export function getStandardPrice(price: ListingPriceFragment | null | undefined, guests: number) {
  if (pricingSchemeUtils.isDailyPricing(price?.pricing_scheme)) {
    const tier = tierFor(price?.daily_price_tiers, guests);
    return { amount: tier && (tier.daily_price ?? price?.daily_price), unit: '/ day' };
  }
  return { amount: tierFor(price?.price_tiers, guests)?.hourly_price, unit: '/ hr' };
}
