import { getDiscountedPrice } from '@/domain/passes/prices/getDiscountedPrice';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';

/** What the policy section needs to say what a cancelled pass costs: no more than was saved today. */
export function describeUpsellPolicy(info: UpsellPassInfo | undefined, upsellDiscountAmount: number) {
  const pricing = info?.passPricing;
  if (!pricing?.monthlyPriceWithFees) return {};
  const monthlyPrice = getDiscountedPrice(pricing.monthlyPriceWithFees, pricing.discount ?? 0);
  return {
    upsellConfig: { isUpsell: true, pricing },
    amountPaidNow: monthlyPrice - upsellDiscountAmount,
  };
}
