import pluralize from 'pluralize';
import { Localization } from '@/core/localization/Localization';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassMoney, getMonthlyHours } from '@/domain/passes/prices/passFigures';
import { writeCredits } from '@/domain/refunds/readPayments';
import { DAYS_TO_REFUND } from '@/domain/refunds/refundTexts';

/** For a pass that was never booked with. */
export const FULL_REFUND = {
  title: 'You are eligible for a full refund',
  terms: 'Your Pass has not been used. Canceling your Pass will automatically disable auto-renewal.',
};

/** Of earlier months. They end with the pass, and only the latest month is refunded. */
export function getCarriedHours(guestPass: Pick<GuestPass, 'hoursLeft' | 'pass'>) {
  const ofMonth = getMonthlyHours(guestPass);
  return ofMonth > 0 ? Math.max(0, (guestPass.hoursLeft ?? 0) - ofMonth) : 0;
}

export const describeLostHours = (hours: number) => ({
  title: `You'll lose ${pluralize('unused hour', hours, true)}`,
  text: 'Hours from earlier months last only as long as your Pass is active, and are not refunded. Canceling ends it at once.',
});

/** What a guest gets back for a pass: all that its latest month has cost. */
export function describeRefund({ pricePaid, creditsUsed }: Pick<GuestPass, 'pricePaid' | 'creditsUsed'>) {
  const { amount, currencyCode } = pricePaid;
  const hasCredits = creditsUsed > 0;
  const total =
    amount > 0
      ? formatPassMoney({ amount: amount + creditsUsed, currencyCode }, { showZeroCents: true })
      : writeCredits(creditsUsed / 100);
  // They count as the phone's currency, whatever the pass was sold in.
  const credits = Localization().formatCurrency(creditsUsed / 100);
  const card = formatPassMoney(pricePaid);
  const split =
    amount > 0
      ? `${credits} in credits, ${card} refunded to your original payment method in ${DAYS_TO_REFUND}.`
      : `${credits} in credits.`;

  return {
    total,
    /** Before the guest confirms. */
    way: hasCredits ? split : `${DAYS_TO_REFUND} to original payment method`,
    /** Once it is done. */
    outcome: hasCredits
      ? split
      : `${total} will be refunded to your original payment method in ${DAYS_TO_REFUND}.`,
  };
}
