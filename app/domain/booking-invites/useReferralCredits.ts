import { Localization } from '@/core/localization/Localization';
import { useReferralPayoutAmount } from '@/domain/referrals/referralAmounts';
import { writeCountedBooking } from '@/domain/referrals/writeCountedBooking';

/** In the user's own money, or a country's. Undefined for what is unknown or 0, so that no text promises it. */
export const formatCredit = (amount: number | null | undefined, countryCode?: string | null) =>
  amount ? Localization(countryCode).formatCurrency(amount) : undefined;

/** Formatted amounts. */
export type ReferralCredits = { referred?: string; referrer?: string };

/** What a new user gets, and what the guest gets who invited them: the same wherever they have booked. */
export const useReferralCredits = (): ReferralCredits => ({
  referred: formatCredit(useReferralPayoutAmount('Guest', 'Guest', 'REFERRED')),
  referrer: formatCredit(useReferralPayoutAmount('Guest', 'Guest', 'REFERRER')),
});

/** The credits as sentences. In the second, "they" are the friends of the first. */
export function writeNewFriendCredits({ referred, referrer }: ReferralCredits) {
  if (!referred) return '';
  const friends = `Friends who are new to Lagunex receive ${referred} in Lagunex credit.`;
  return referrer
    ? `${friends} You’ll also receive ${referrer} when they make their ${writeCountedBooking()}!`
    : friends;
}
