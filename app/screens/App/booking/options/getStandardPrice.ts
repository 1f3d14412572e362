import type { ListingPriceFragment } from '@/core/graphql/generated';
import { findPriceRow } from '@/domain/pricing/findPriceRow';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';

/** What an hour or a day costs a party before there is a time, without fees. */
export function getStandardPrice(price: ListingPriceFragment | null | undefined, guests: number) {
  if (pricingSchemeUtils.isDailyPricing(price?.pricing_scheme)) {
    const tier = findPriceRow(price?.daily_price_tiers, guests);
    return { amount: tier && (tier.daily_price ?? price?.daily_price), unit: '/ day' };
  }
  return { amount: findPriceRow(price?.price_tiers, guests)?.hourly_price, unit: '/ hr' };
}
