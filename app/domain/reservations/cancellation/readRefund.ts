import { STAYS } from '@/domain/bookings/statusGroups';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Refunded = { cancelRefund: Omit<NonNullable<Reservation['cancelRefund']>, '__typename'> | null };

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
  const hasRefund = total > 0 && total > deposit;
  return { card, credits, klarna, klarnaFees, deposit, total, hasRefund };
}

/**
 * Whether the host has given it back. A cancelled booking has a record of its money in any case, a stay only then: of
 * one that a pass has paid for, no money goes back.
 */
export const isRefunded = (reservation: Refunded & Pick<Reservation, 'status'>) =>
  readRefund(reservation).hasRefund ||
  (STAYS.includes(reservation.status) && !!reservation.cancelRefund?.canceledAt);
