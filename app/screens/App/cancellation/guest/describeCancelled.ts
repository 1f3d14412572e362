import { BookingGuestPassState } from '@/core/enums/passes';
import { moneyOf } from '@/domain/refunds/readPayments';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import type { RefundMethod } from './CancelStep';
import { hasPendingUpsoldPass } from './hasPendingUpsoldPass';

export type CancelledBooking = {
  /** As it was before. */
  reservation: Pick<Reservation, 'upsold_pass_id' | 'guestPass' | 'pass_hours_used' | 'poolPrivate'>;
  isEligibleForRefund: boolean;
  /** What comes back as money and as credits, unless all of it comes as credits. */
  cashRefund: Record<RefundMethod, number>;
  /** All of it, where credits were chosen. */
  creditsRefund: number;
  selectedRefundMethod?: RefundMethod;
};

function describeRefund({ reservation, cashRefund, creditsRefund, selectedRefundMethod }: CancelledBooking) {
  const { cash, credits } = cashRefund;
  const money = moneyOf(reservation);

  if (Math.max(cash, credits, creditsRefund) <= 0) return '';
  if (selectedRefundMethod === 'credits') {
    return `A total of ${money(creditsRefund)} will be refunded in credits.`;
  }
  if (credits > 0 && cash < 1) {
    return `A total of ${money(credits)} will be refunded in credits immediately.`;
  }
  const rest =
    credits > 0 && selectedRefundMethod === 'cash' ? ` and ${money(credits)} in credits immediately` : '';
  return `A total of ${money(cash)} will be refunded in cash${rest}.`;
}

/** What came back, and what became of the pass. */
export function describeCancelled(booking: CancelledBooking) {
  const { reservation, isEligibleForRefund } = booking;
  const { guestPass, pass_hours_used } = reservation;
  const refund = describeRefund(booking);
  const pass = hasPendingUpsoldPass(reservation) && `Your Pass has ${refund && 'also '}been canceled.`;
  const hoursBack =
    guestPass?.state === BookingGuestPassState.PAID && isEligibleForRefund ? (pass_hours_used ?? 0) : 0;

  return {
    outcome: [refund, pass].filter(Boolean).join(' '),
    hours:
      hoursBack > 0 &&
      `Hours have been refunded to your Pass. You now have ${hoursBack + (guestPass?.hours_left ?? 0)} hours remaining.`,
  };
}
