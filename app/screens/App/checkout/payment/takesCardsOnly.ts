import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

type Amounts = Pick<PricingSummaryResult, 'guestTotal' | 'securityDepositAmount'>;

/** A wallet can pay a price. It can neither hold a deposit without one, nor pay for a pass, which renews. */
export const takesCardsOnly = (isBuyingPass: boolean, amounts?: Amounts) =>
  isBuyingPass || (amounts?.guestTotal === 0 && amounts.securityDepositAmount > 0);
