import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

type Amounts = Pick<PricingSummaryResult, 'guestTotal' | 'securityDepositAmount'>;

/** A wallet pays a price. It neither holds a deposit alone, nor pays for a pass, which renews. */
export const takesCardsOnly = (isBuyingPass: boolean, amounts?: Amounts) =>
  isBuyingPass || (amounts?.guestTotal === 0 && amounts.securityDepositAmount > 0);
