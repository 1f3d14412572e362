/*
 * Sets two offers for the same booking side by side, one taken in credits and one in money, and
 * returns the figures of both under `credit_` and `cash_`. Sentences about the payment come from
 * the booking, and the refund sentence from the cash offer. Both offers have the same type, so the
 * compiler won't notice if they are passed in the wrong order.
 */
import { formatList } from '@/core/localization/formatList';
import { describeCashRefund, moneyOf, type PaidBooking, readPayments } from './readPayments';
import type { RefundOffer } from './reservationRefundDetailsQuery';

/**
 * `isFreeReservation` is false here, so a choice that is still loading doesn't pass for one with
 * nothing to refund.
 */
const NOTHING_YET = {
  paidLabel: '',
  cashRefundLabel: '',
  cash_finalAmountToRefundInCash: 0,
  cash_creditAmountToRefundInCredits: 0,
  cash_finalAmountToRefund: 0,
  credit_finalAmountToRefundInCash: 0,
  credit_creditAmountToRefundInCredits: 0,
  credit_finalAmountToRefund: 0,
  klarnaFeesAmount: 0,
  klarnaFees: '',
  serviceFeesInCredits: 0,
  isPartialRefund: false,
  isFreeReservation: false,
};

/** The amounts and sentences of a choice between credits and money. Nothing until both offers are there. */
export function getReservationPaymentDetailsForCreditsAndCash(
  reservation: PaidBooking,
  creditsOffer: RefundOffer | null | undefined,
  cashOffer: RefundOffer | null | undefined,
): typeof NOTHING_YET {
  if (!creditsOffer || !cashOffer) return NOTHING_YET;

  const money = moneyOf(reservation);
  const paid = readPayments(reservation);
  const inCredits = creditsOffer.availableRefund;
  const inCash = cashOffer.availableRefund;
  // The two offers can name different fees. Of 4 and 6, the sentence warns of 6.
  const klarnaFeesAmount = Math.max(inCash.klarnaFees, inCredits.klarnaFees, 0);
  // Ways that paid nothing drop out before the list is joined, so the commas and the "and" fit
  // what is left.
  const paidParts = [
    paid.card > 0 && `${money(paid.card)} in cash`,
    paid.klarna > 0 && `${money(paid.klarna)} with Klarna`,
    paid.credits > 0 && `${money(paid.credits)} in credits`,
  ].filter((part) => part !== false);

  // The booking counts as free only when neither offer returns anything: 76 in cash against 74 in
  // credits gives 76, so it isn't. `isPartialRefund` goes by the cash offer alone.
  return {
    paidLabel: paidParts.length > 0 ? `You paid ${formatList(paidParts, 'en-US')}` : '',
    cashRefundLabel: describeCashRefund(inCash, money),
    cash_finalAmountToRefundInCash: inCash.chargesToRefund,
    cash_creditAmountToRefundInCredits: inCash.creditsToRefund,
    cash_finalAmountToRefund: inCash.refundAmount,
    credit_finalAmountToRefundInCash: inCredits.chargesToRefund,
    credit_creditAmountToRefundInCredits: inCredits.creditsToRefund,
    credit_finalAmountToRefund: inCredits.refundAmount,
    klarnaFeesAmount,
    klarnaFees:
      klarnaFeesAmount > 0 ? `${money(klarnaFeesAmount)} in fees from Klarna are not refundable.` : '',
    serviceFeesInCredits: Math.max(inCash.serviceFeesInCredits, inCredits.serviceFeesInCredits),
    isPartialRefund: !inCash.fullRefund,
    isFreeReservation: Math.max(inCash.refundAmount, inCredits.refundAmount) === 0,
  };
}
