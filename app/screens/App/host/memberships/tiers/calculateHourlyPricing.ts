import type { PricingDetails, PricingTier } from '@/domain/pricing/pricingDetailsQuery';

/** What an hour costs ten guests, as passes are priced: without the discounts of a single day. */
export function calculateHourlyPricing(
  [first, second]: readonly PricingTier[],
  { pricing_scheme }: Pick<Partial<PricingDetails>, 'pricing_scheme'>,
): number | undefined {
  if (pricing_scheme === 'TIERED') return second?.hourly_price || first?.hourly_price || undefined;
  const own = pricing_scheme === 'DAILY' ? first?.daily_price : first?.hourly_price;
  return own ?? first?.modified_price ?? undefined;
}
