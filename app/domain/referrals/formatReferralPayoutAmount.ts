import { Localization } from '@/core/localization/Localization';

/** None where the amount is unknown, so that no text names a missing one. */
export const formatReferralPayoutAmount = (amount: number | null | undefined) =>
  amount == null ? undefined : Localization().formatCurrency(amount);
