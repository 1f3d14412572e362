import { Localization } from '@/core/localization/Localization';
import { useReferralPayoutAmount } from '@/domain/referrals/referralAmounts';

/** Nothing is promised that is unknown. */
export const formatCredit = (amount: number | null | undefined, countryCode?: string | null) =>
  amount ? Localization(countryCode).formatCurrency(amount) : undefined;

/** What a new user gets, and what the guest gets who invited them. */
export const useReferralCredits = (countryCode?: string | null) => ({
  referred: formatCredit(useReferralPayoutAmount('Guest', 'Guest', 'REFERRED'), countryCode),
  referrer: formatCredit(useReferralPayoutAmount('Guest', 'Guest', 'REFERRER'), countryCode),
});
