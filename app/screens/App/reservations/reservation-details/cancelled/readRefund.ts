import type { CancelledReservation } from './CancelledReservation';

export type Refunded = Pick<CancelledReservation, 'cancelRefund'>;

/** In cents. The deposit is a part of what went back to the card. */
export function readRefund({ cancelRefund }: Refunded) {
  const {
    cardRefundAmount: card = 0,
    creditsRefundAmount: credits = 0,
    klarnaRefundAmount: klarna = 0,
    klarnaFees = 0,
    depositRefundAmount: deposit = 0,
  } = cancelRefund ?? {};
  const total = card + credits + klarna;
  /** The deposit alone is no refund. */
  const wasIssued = total > 0 && total > deposit;
  return { card, credits, klarna, klarnaFees, deposit, total, wasIssued };
}
