import { useState } from 'react';
import { getDiscountedPrice } from '@/domain/passes/getDiscountedPrice';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';

/** The pass that is bought with the booking. The guest may change to another of the host's. */
export function usePassUpsell(received?: UpsellPassInfo) {
  const [upsellPassInfo, setInfo] = useState(received?.hostPass ? received : undefined);

  const changePass = (hostPass: HostPassV2) =>
    setInfo(
      (info) =>
        info && {
          ...info,
          hostPass,
          passPricing: info.allPassesPricing.find(({ id }) => String(id) === String(hostPass.id)),
        },
    );
  return { upsellPassInfo, changePass };
}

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
