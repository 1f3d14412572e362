/*
 * Chooses what to tell a guest who is about to cancel. A full refund is settled first and returns
 * early. Otherwise the message depends on whether the pass is paid for and whether it can be
 * canceled: a pass not yet started gets the sums of its first charge, the rest learn that
 * canceling only stops the renewal.
 */
import pluralize from 'pluralize';
import { formatPassDay } from '@/domain/passes/guest-pass/passEnding';
import { isBetweenMonths, isPaid } from '@/domain/passes/guest-pass/passStates';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassAmount, getMonthlyHours } from '@/domain/passes/prices/passFigures';
import type { ChargeInfo } from '@/domain/passes/useChargeInfo';
import { describeRefund, FULL_REFUND } from '@/screens/App/passes/held-pass/describeRefund';

const PREPAID_AMOUNT = ({ price }: GuestPass, activationCharge: number) => price - activationCharge;
/** Hours that were rolled over can leave more than a month's. */
const HOURS_USED = (pass: GuestPass) => Math.max(0, getMonthlyHours(pass) - (pass.hoursLeft ?? 0));

export const countHours = (count: number) => pluralize('hour', count, true);

/**
 * It takes all three: a paid pass, the server's word that it is eligible, and bookings that still
 * allow it.
 */
export const isFullyRefunded = (pass: GuestPass, { cancelEligible }: ChargeInfo) =>
  isPaid(pass) && !!cancelEligible && pass.bookingStats.guestCanCancel;

/** What a guest should know before anything else who wants to cancel. */
export function useCancelInfo(pass: GuestPass, chargeInfo: ChargeInfo) {
  const { cancelEligible, activationChargeAmount, cancelCharges } = chargeInfo;
  const hasStarted = isPaid(pass);

  if (isFullyRefunded(pass, chargeInfo)) {
    return {
      mode: 'success',
      title: FULL_REFUND.title,
      strings: [FULL_REFUND.terms, describeRefund(pass).outcome],
    } as const;
  }

  // Without an activation charge the whole price counts as pre-paid.
  const activation = activationChargeAmount ?? 0;
  // A price of 237.60 with 198 still to be charged leaves 39.60.
  const prepaid = formatPassAmount(pass, PREPAID_AMOUNT(pass, activation));
  const bullets = [
    `• You pre-paid ${prepaid} for ${countHours(HOURS_USED(pass))} at a discounted rate.`,
    `• The remaining ${formatPassAmount(pass, activation)} for your ${getMonthlyHours(pass)}-hour Pass will be charged on ${formatPassDay(pass.end)}.`,
    `• Canceling this payment will apply your ${prepaid} to the full price of that booking, and you'll be charged the ${formatPassAmount(pass, cancelCharges)} difference.`,
  ];
  // Eligible but not paid for yet, so canceling may cost the difference named in the last bullet.
  const isEarly = cancelEligible && !hasStarted;
  const noRefund = isBetweenMonths(pass)
    ? 'The month that you paid for is over. Canceling will stop your Pass from renewing.'
    : "You've already used hours. Canceling will stop your Pass from renewing.";

  return {
    mode: isEarly ? 'warning' : 'error',
    title: hasStarted ? 'You are ineligible for a full refund' : "Your Pass hasn't started yet",
    strings: isEarly ? bullets : [noRefund],
  } as const;
}
