import type { DailyPriceTier, PriceTier } from './generatePriceTiers';

/** The problems by the tier's id. Empty if the prices can be saved. */
export const validatePricing = (
  tiers: readonly Pick<PriceTier, 'price_tier_id' | 'hourly_price'>[] | null = [],
) => findDrops((tiers ?? []).map((tier) => ({ id: tier.price_tier_id, price: tier.hourly_price })));

type Priced = { id: number; price: number };

/** A larger party never pays less than a smaller one. Where it does, both tiers say so. */
function findDrops(tiers: readonly Priced[]): Record<number, string> {
  const messages: Record<number, string> = {};
  tiers.forEach(({ id, price }, index) => {
    const [before, after] = [tiers[index - 1], tiers[index + 1]];
    if (after && price > after.price) messages[id] = 'Price cannot be greater than next tier';
    if (before && price < before.price) messages[id] = 'Price cannot be less than previous tier';
  });
  return messages;
}

export const validateDailyPricing = (
  tiers: readonly Pick<DailyPriceTier, 'daily_price_tier_id' | 'daily_price'>[] | null = [],
) => findDrops((tiers ?? []).map((tier) => ({ id: tier.daily_price_tier_id, price: tier.daily_price })));
