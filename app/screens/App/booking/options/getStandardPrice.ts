import type { ListingPriceFragment } from '@/core/graphql/generated';
import { findPriceRow } from '@/domain/pricing/findPriceRow';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';

/** The price of an hour or a day for a party, without fees. It is shown until a time is chosen. */
export function getStandardPrice(price: ListingPriceFragment | null | undefined, guests: number) {
  if (pricingSchemeUtils.isDailyPricing(price?.pricing_scheme)) {
    const tier = findPriceRow(price?.daily_price_tiers, guests);
    return { amount: tier && (tier.daily_price ?? price?.daily_price), unit: '/ day' };
  }
  return { amount: findPriceRow(price?.price_tiers, guests)?.hourly_price, unit: '/ hr' };
}
