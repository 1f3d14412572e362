/*
 * Turns a booking and one refund offer into the numbers and sentences a refund screen shows. What
 * was paid is read from the booking, what comes back from the offer, and both are written in the
 * currency of the listing, save for returned credits, which use the phone's.
 */
import { describeCashRefund, moneyOf, type PaidBooking, readDeposit, readPayments } from './readPayments';
import type { RefundOffer } from './reservationRefundDetailsQuery';

/**
 * Doubles as the return type, so a new field has to be added here as well.
 */
const NOTHING = {
  cardPaid: 0,
  klarnaPaid: 0,
  creditsPaid: 0,
  paymentTotal: 0,
  totalWithCredits: 0,
  paidLabel: '',
  cashRefundLabel: '',
  klarnaFees: '',
  refundAmount: 0,
  serviceFeesInCredits: 0,
  isPartialRefund: false,
};

/** The amounts and sentences of a single offer. */
export function getReservationPaymentDetails(
  reservation: PaidBooking | null | undefined,
  offer: RefundOffer | null | undefined,
): typeof NOTHING {
  if (!reservation) return NOTHING;

  const money = moneyOf(reservation);
  const paid = readPayments(reservation);
  const available = offer?.availableRefund;
  // Leaves the deposit out, unlike `paidLabel`. With 80 by card, 10 in credits and a deposit of
  // 50, this is 80 and `totalWithCredits` 90, while the label speaks of $130.00 in cash.
  const paymentTotal = reservation.reservation_price_total ?? 0;
  const klarnaFees = available?.klarnaFees ?? 0;

  return {
    cardPaid: paid.card,
    klarnaPaid: paid.klarna,
    creditsPaid: paid.credits,
    paymentTotal,
    totalWithCredits: paymentTotal + paid.credits,
    paidLabel: describePaid(reservation),
    cashRefundLabel: describeCashRefund(available ?? {}, money),
    klarnaFees: klarnaFees > 0 ? `${money(klarnaFees)} from Klarna's fees are not refundable.` : '',
    refundAmount: available?.refundAmount ?? 0,
    serviceFeesInCredits: available?.serviceFeesInCredits ?? 0,
    isPartialRefund: !available?.fullRefund,
  };
}

/** The deposit was paid on top of the price, so the money includes it. */
function describePaid(reservation: PaidBooking) {
  const money = moneyOf(reservation);
  const { klarna, credits } = readPayments(reservation);
  const deposit = readDeposit(reservation);
  const total = (reservation.reservation_price_total ?? 0) + deposit;
  // For a total of 100 with 20 through Klarna, 80 is left. At zero the sentence names Klarna
  // alone.
  const besideKlarna = Math.max(total - klarna, 0);

  let inMoney = '';
  if (total > 0) {
    inMoney = `${money(total)} in cash`;
    if (klarna > 0) {
      inMoney = besideKlarna
        ? `${money(total)}, ${money(klarna)} with Klarna and ${money(besideKlarna)} in cash`
        : `${money(total)} with Klarna`;
    }
    if (deposit > 0) inMoney += ` (including a ${money(deposit)} security deposit)`;
  }
  const inCredits = credits > 0 && `${money(credits)} in credits`;
  const parts = [inMoney, inCredits].filter(Boolean);
  return parts.length > 0 ? `You paid ${parts.join(' and ')}` : '';
}
