import type { ListingPriceFragment } from '@/core/graphql/generated';
import { findPriceRow } from '@/domain/pricing/findPriceRow';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';

/** The price of an hour or a day for a party, with fees wherever the server tells it. Shown until a time is chosen. */
export function getStandardPrice(price: ListingPriceFragment | null | undefined, guests: number) {
  if (pricingSchemeUtils.isDailyPricing(price?.pricing_scheme)) {
    const tier = findPriceRow(price?.daily_price_tiers, guests);
    const ofAnyParty = price?.full_daily_price ?? price?.daily_price;
    return { amount: tier?.full_daily_price ?? tier?.daily_price ?? ofAnyParty, unit: '/ day' };
  }
  const tier = findPriceRow(price?.price_tiers, guests);
  const ofAnyParty = price?.full_hourly_price ?? price?.hourly_price;
  return { amount: tier?.full_hourly_price ?? tier?.hourly_price ?? ofAnyParty, unit: '/ hr' };
}
