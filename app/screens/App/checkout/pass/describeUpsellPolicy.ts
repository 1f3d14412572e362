import { getDiscountedPrice } from '@/domain/passes/prices/getDiscountedPrice';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

type Price = Pick<PricingSummaryResult, 'isPriced' | 'upsellDiscountAmount'>;

/**
 * What the policy section needs to say what a cancelled pass costs: no more than was saved today. Nothing before that
 * is known, as the last price may have been one without the pass.
 */
export function describeUpsellPolicy(
  info: UpsellPassInfo | undefined,
  { isPriced, upsellDiscountAmount }: Price,
) {
  const pricing = info?.passPricing;
  if (!pricing?.monthlyPriceWithFees || !isPriced) return {};
  const monthlyPrice = getDiscountedPrice(pricing.monthlyPriceWithFees, pricing.discount ?? 0);
  return {
    upsellConfig: { isUpsell: true, pricing },
    amountPaidNow: monthlyPrice - upsellDiscountAmount,
  };
}
