import type { PaymentMethod } from '@/core/enums/booking';
import { Localization } from '@/core/localization/Localization';
import { UNPAID } from '@/domain/bookings/statusGroups';
import { DAYS_TO_REFUND } from './refundTexts';
import type { RefundOffer } from './reservationRefundDetailsQuery';

/** What the refund texts read of a booking. */
export type PaidBooking = {
  status?: number;
  paymentBreakdown?: readonly { paymentMethod: string; amount?: number | null }[] | null;
  security_deposit?: { amount_minor: number } | null;
  /** In money, without the deposit. */
  reservation_price_total?: number | null;
  /** Paid for apart from the price. */
  lifeguard?: { id?: string; price?: number | null } | null;
  poolPrivate?: { country_code?: string | null } | null;
};

export type AvailableRefund = Partial<RefundOffer['availableRefund']>;

/**
 * What each way of paying paid of a booking. Money that is only held for it has paid nothing. A server may name no way
 * at all: then its price was paid, and of credits nothing is known.
 */
export function readPayments(booking: PaidBooking) {
  const { status, paymentBreakdown, reservation_price_total: price, lifeguard } = booking;
  const isHeld = status !== undefined && UNPAID.includes(status);
  const sumOf = (method: PaymentMethod) =>
    (paymentBreakdown ?? []).reduce(
      (sum, { paymentMethod, amount }) => sum + (paymentMethod === method ? (amount ?? 0) : 0),
      0,
    );
  const inMoney = paymentBreakdown?.length ? sumOf('card') : (price ?? 0) + (lifeguard?.price ?? 0);
  return {
    card: isHeld ? 0 : inMoney,
    klarna: isHeld ? 0 : sumOf('klarna'),
    credits: sumOf('credits'),
  };
}

const sumPayments = (booking: PaidBooking) =>
  Object.values(readPayments(booking)).reduce((sum, amount) => sum + amount, 0);

export const hasPaid = (booking: PaidBooking) => sumPayments(booking) > 0;

const HALF_A_CENT = 0.005;

/** Whether no more than Klarna's fee is lost. */
export const isAllGivenBack = (booking: PaidBooking, { refundAmount = 0, klarnaFees = 0 }: AvailableRefund) =>
  refundAmount + klarnaFees > sumPayments(booking) - HALF_A_CENT;

export const readDeposit = ({ security_deposit }: PaidBooking) => (security_deposit?.amount_minor ?? 0) / 100;

/** Money in the words of the booking's listing, to the cent. */
export const moneyOf =
  ({ poolPrivate }: PaidBooking) =>
  (amount: number) =>
    Localization(poolPrivate?.country_code).formatCurrency(amount, { showZeroCents: true });

/** Whatever currency they stand in for, credits that come back count as the phone's. */
export const writeCredits = (amount: number) =>
  Localization().formatCurrency(amount, { showZeroCents: true });

/** How a refund that is not taken in credits comes back. */
export function describeCashRefund(
  { chargesToRefund, creditsToRefund = 0 }: AvailableRefund,
  money: (amount: number) => string,
) {
  return [
    chargesToRefund !== 0 &&
      `${money(chargesToRefund ?? 0)} refunded to original payment method within ${DAYS_TO_REFUND}.`,
    creditsToRefund > 0 && `${writeCredits(creditsToRefund)} refunded in credits and available immediately.`,
  ]
    .filter(Boolean)
    .join(' ');
}
