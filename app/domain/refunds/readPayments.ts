import type { PaymentMethod } from '@/core/enums/booking';
import { Localization } from '@/core/localization/Localization';
import type { RefundOffer } from './reservationRefundDetailsQuery';

/** What the refund texts read of a booking. */
export type PaidBooking = {
  paymentBreakdown?: readonly { paymentMethod: string; amount?: number | null }[] | null;
  security_deposit?: { amount_minor: number } | null;
  /** In money, without the deposit. */
  reservation_price_total?: number | null;
  poolPrivate?: { country_code?: string | null } | null;
};

export type AvailableRefund = Partial<RefundOffer['availableRefund']>;

/** What each way of paying paid of a booking. */
export function readPayments({ paymentBreakdown }: PaidBooking) {
  const sumOf = (method: PaymentMethod) =>
    (paymentBreakdown ?? []).reduce(
      (sum, { paymentMethod, amount }) => sum + (paymentMethod === method ? (amount ?? 0) : 0),
      0,
    );
  return { card: sumOf('card'), klarna: sumOf('klarna'), credits: sumOf('credits') };
}

export const hasPaid = (booking: PaidBooking) =>
  Object.values(readPayments(booking)).some((amount) => amount > 0);

export const readDeposit = ({ security_deposit }: PaidBooking) => (security_deposit?.amount_minor ?? 0) / 100;

/** Money in the words of the booking's listing, to the cent. */
export const moneyOf =
  ({ poolPrivate }: PaidBooking) =>
  (amount: number) =>
    Localization(poolPrivate?.country_code).formatCurrency(amount, { showZeroCents: true });

/** How a refund that is not taken in credits comes back. */
export function describeCashRefund(
  { chargesToRefund, creditsToRefund = 0 }: AvailableRefund,
  money: (amount: number) => string,
) {
  return [
    chargesToRefund !== 0 &&
      `${money(chargesToRefund ?? 0)} refunded to original payment method within 7-10 business days.`,
    creditsToRefund > 0 && `${money(creditsToRefund)} refunded in credits and available immediately.`,
  ]
    .filter(Boolean)
    .join(' ');
}
