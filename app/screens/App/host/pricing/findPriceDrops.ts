import { validateDailyPricing, validatePricing } from '@/domain/listing-pricing/validatePricing';
import type { ListingPrices } from './ListingPrices';

/** By the tier's id: where a larger party would pay less under the chosen scheme. */
export function findPriceDrops({ pricingScheme, tiers, dailyTiers }: ListingPrices): Record<number, string> {
  if (pricingScheme === 'TIERED') return validatePricing(tiers);
  return pricingScheme === 'DAILY_TIERED' ? validateDailyPricing(dailyTiers) : {};
}
