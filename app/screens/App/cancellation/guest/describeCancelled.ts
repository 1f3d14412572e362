/*
 * Turns a finished cancellation into the short texts that the guest reads. The booking from before
 * supplies the sold pass and the earlier hours, the outcome the later ones. Empty texts are
 * dropped, so the result can be an empty array.
 */
import pluralize from 'pluralize';
import { describeCancellation, type Expected } from '@/domain/refunds/describeCancellation';
import type { CancellationOutcome } from '@/domain/refunds/readCancellation';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { hasPendingUpsoldPass } from './hasPendingUpsoldPass';

export type CancelledBooking = {
  /** The booking as it was before the cancellation. */
  reservation: Pick<Reservation, 'upsold_pass_id' | 'guestPass' | 'poolPrivate'> & {
    status?: number;
  };
  outcome: CancellationOutcome;
  expected: Expected;
};

/** What the booking has cost, what came back, and what became of the pass. */
export function describeCancelled({ reservation, outcome, expected }: CancelledBooking): string[] {
  const { cost, refund } = describeCancellation(outcome, reservation, expected);
  const pass = hasPendingUpsoldPass(reservation) && `Your Pass has ${refund && 'also '}been canceled.`;
  const hoursBefore = reservation.guestPass?.hours_left ?? 0;
  // An outcome without a booking counts as 0 hours, so no returned hours are claimed. With 3
  // before and 5 now, the text names the new balance of 5.
  const hoursLeft = outcome.booking?.guestPass?.hours_left ?? 0;

  return [
    cost,
    [refund, pass].filter(Boolean).join(' '),
    hoursLeft > hoursBefore
      ? `Hours have been refunded to your Pass. You now have ${pluralize('hour', hoursLeft, true)} remaining.`
      : '',
  ].filter(Boolean);
}
