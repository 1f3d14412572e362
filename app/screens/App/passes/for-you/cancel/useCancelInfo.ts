import pluralize from 'pluralize';
import { formatInZone } from '@/components/utils/time/formatInZone';
import { readIso } from '@/components/utils/time/readTime';
import { GuestPassState } from '@/core/enums/passes';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassAmount, getMonthlyHours } from '@/screens/App/passes/for-you/passFigures';
import type { ChargeInfo } from '@/screens/App/passes/for-you/useChargeInfo';
import { describeRefund } from '@/screens/App/passes/guest-passes/cancel/describeRefund';

const PAID: readonly GuestPassState[] = [GuestPassState.PAID, GuestPassState.RENEWED];

const PREPAID_AMOUNT = ({ price }: GuestPass, activationCharge: number) => price - activationCharge;
/** Hours that were rolled over can leave more than a month's. */
const HOURS_USED = (pass: GuestPass) => Math.max(0, getMonthlyHours(pass) - (pass.hoursLeft ?? 0));

export const countHours = (count: number) => pluralize('hour', count, true);
export const formatEnd = ({ end }: GuestPass) => formatInZone(readIso(end), undefined, 'MMMM d, yyyy');

/** What a guest should know before anything else who wants to cancel. */
export function useCancelInfo(pass: GuestPass, chargeInfo: ChargeInfo) {
  const { cancelEligible, activationChargeAmount, cancelCharges } = chargeInfo;
  const isPaid = PAID.includes(pass.state);

  if (isPaid && cancelEligible && pass.bookingStats.guestCanCancel) {
    return {
      mode: 'success',
      title: 'You are eligible for a full refund',
      strings: [
        'Your Pass has not been used. Canceling your Pass will automatically disable auto-renewal.',
        describeRefund(pass).outcome,
      ],
    } as const;
  }

  const activation = activationChargeAmount ?? 0;
  const prepaid = formatPassAmount(pass, PREPAID_AMOUNT(pass, activation));
  const bullets = [
    `• You pre-paid ${prepaid} for ${countHours(HOURS_USED(pass))} at a discounted rate.`,
    `• The remaining ${formatPassAmount(pass, activation)} for your ${getMonthlyHours(pass)}-hour Pass will be charged on ${formatEnd(pass)}.`,
    `• Canceling this payment will apply your ${prepaid} to the full price of that booking, and you'll be charged the ${formatPassAmount(pass, cancelCharges)} difference.`,
  ];
  const isEarly = cancelEligible && !isPaid;

  return {
    mode: isEarly ? 'warning' : 'error',
    title: isPaid ? 'You are ineligible for a full refund' : "Your Pass hasn't started yet",
    strings: isEarly ? bullets : ["You've already used hours. Canceling will stop your Pass from renewing."],
  } as const;
}
