import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { isDeepEqual } from '@/core/isDeepEqual';
import { BookingService } from '@/domain/bookings/BookingService';
import { UNPAID } from '@/domain/bookings/statusGroups';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { type CancellationOutcome, readCancellation } from '@/domain/refunds/readCancellation';
import { useCancelAsGuest } from '@/domain/refunds/useCancelAsGuest';
import { readCanceller } from '@/domain/reservations/cancellation/readCanceller';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import type { RefundMethod } from './CancelStep';
import type { RefundTerms } from './useRefundTerms';

export type BookingToCancel = {
  reservation: Reservation;
  guestPass?: GuestPass | null;
  /** Reloads the booking, and gives it if it came. */
  refresh(): Promise<Reservation | undefined>;
};

type Wish = {
  reason: string;
  note: string;
  /** What the guest has read. Absent where nobody has paid yet, so that it costs nothing to call off. */
  terms?: RefundTerms;
  /** False where the method is only the default, and the guest was not asked. */
  hasChosenMethod: boolean;
  refundMethod: RefundMethod;
  refundAmount: number;
};

type Result =
  | { is: 'cancelled'; outcome: CancellationOutcome }
  /** What would have cost nothing is paid for by now. */
  | { is: 'paid' }
  | { is: 'changed' }
  | {
      is: 'refused';
      message?: string;
      /** Asking again can't help. */
      isFinal?: boolean;
    };

/** Calls the booking off, unless what the guest has read no longer holds. */
export function useCallOff(
  { reservation, guestPass, refresh }: BookingToCancel,
  loadTerms: (reloaded: Promise<Reservation | undefined>) => Promise<RefundTerms | undefined>,
) {
  const client = useApolloClient();
  const cancel = useCancelAsGuest();
  const bookingId = Number(reservation.id);

  return async function callOff({ reason, note, terms, ...refund }: Wish): Promise<Result> {
    // The free period may have ended since, or the host may have answered.
    const reloaded = refresh();
    const [latest, latestTerms] = await Promise.all([reloaded, loadTerms(reloaded)]);
    const cancelledBy = latest && readCanceller(latest);
    // Cancelled already: by the host, on another phone, or by an earlier press whose answer got lost.
    if (cancelledBy)
      return { is: 'cancelled', outcome: (await readCancellation(client, bookingId)) ?? { cancelledBy } };
    if (!latest || !latestTerms) return { is: 'refused' };
    if (!BookingService.isAvailableToCancel(latest))
      return { is: 'refused', message: 'It can no longer be cancelled.', isFinal: true };
    if (!terms && !UNPAID.includes(latest.status)) return { is: 'paid' };
    if (terms && !isDeepEqual(latestTerms, terms)) return { is: 'changed' };

    const isCredit = refund.refundMethod === 'credits';
    SegmentService.client?.guestPressedToConfirmCancellation({
      bookingId: String(reservation.id),
      cancellationReason: reason,
      isWithinPolicy: latestTerms.isWithinPolicy,
      isCredit,
      refundAmount: refund.refundAmount,
      ...getBookingPassTrackingAttributes(reservation, guestPass),
    });
    const { outcome, message } = await cancel({
      booking_id: bookingId,
      cancel_reason: reason,
      cancel_reason_message: note.trim(),
      ...(isCredit && refund.hasChosenMethod && { refund_type: 'Credits' }),
    });
    return outcome ? { is: 'cancelled', outcome } : { is: 'refused', message };
  };
}
