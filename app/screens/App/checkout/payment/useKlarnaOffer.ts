import { useEffect, useState } from 'react';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { isValidKlarnaCountry } from '@/domain/payments/isValidKlarnaCountry';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

type Options = {
  pricingSummary?: Pick<PricingSummaryResult, 'isPriced' | 'klarnaEligible'>;
  countryCode?: string | null;
  isBuyingPass: boolean;
  isPaidPartnership: boolean;
};

/**
 * Whether the booking can be paid with Klarna. Where it can't, the guest's choice of it ends: without the row they
 * could not take it back, and would still pay with it.
 */
export function useKlarnaOffer({ pricingSummary, countryCode, isBuyingPass, isPaidPartnership }: Options) {
  const isUsingKlarna = useCheckoutStore((state) => !!state.isUsingKlarna);
  const setIsUsingKlarna = useCheckoutStore((state) => state.setIsUsingKlarna);

  // While the next price loads, also that with Klarna itself, the last answer holds.
  const [isEligible, setIsEligible] = useState(false);
  const answer = pricingSummary?.isPriced || !pricingSummary ? !!pricingSummary?.klarnaEligible : isEligible;
  if (answer !== isEligible) setIsEligible(answer);

  const isOffered = answer && !isBuyingPass && !isPaidPartnership && isValidKlarnaCountry(countryCode);
  useEffect(() => {
    if (!isOffered && isUsingKlarna) setIsUsingKlarna(false);
  }, [isOffered, isUsingKlarna, setIsUsingKlarna]);

  return isOffered;
}
