import pluralize from 'pluralize';
import { isAllGivenBack, readPayments } from '@/domain/refunds/readPayments';
import type { RefundOffer } from '@/domain/refunds/reservationRefundDetailsQuery';
import type { Reservation } from '@/domain/reservations/reservationDetails';

/** Of a pass that was sold with the booking. */
export const PASS_ENDS = 'Your Pass will be canceled';
export const describePassEnd = (isEligibleForRefund: boolean) =>
  isEligibleForRefund
    ? 'Canceling this booking will cancel your scheduled Pass payment.'
    : 'This booking used a Pass discount. If you cancel, your Pass will also be canceled.';

const spent = (hours: number) => `You've spent ${pluralize('Pass hour', hours, true)} on this booking.`;

export const describeReturnedHours = (hours: number) =>
  `${pluralize('hour', hours, true)} will be refunded to your Pass.`;

export const describeLostHours = (hours: number) => `${spent(hours)} Canceling will forfeit these hours.`;

/**
 * What becomes of a pass's hours, where the listing is gone with its policy. They go the way of the price, and the
 * service fee comes back in any case. Empty where none were used.
 */
export function describePassHours(reservation: Reservation, { availableRefund }: RefundOffer) {
  const hours = reservation.pass_hours_used ?? 0;
  if (hours === 0) return '';
  if (!isAllGivenBack(reservation, availableRefund)) return describeLostHours(hours);
  const price = reservation.reservation_price_total + readPayments(reservation).credits;
  // A price of nothing may leave out credits that the server didn't name.
  const isAllBack = price > 0 ? price > availableRefund.serviceFeesInCredits : availableRefund.fullRefund;
  return isAllBack
    ? describeReturnedHours(hours)
    : `${spent(hours)} Your Pass will show whether they come back.`;
}
