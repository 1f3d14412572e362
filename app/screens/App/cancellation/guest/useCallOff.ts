import { SegmentService } from '@/core/analytics/SegmentService';
import { isDeepEqual } from '@/core/isDeepEqual';
import { BookingService } from '@/domain/bookings/BookingService';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { ReservationStatuses } from '@/domain/reservations/ReservationStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { useCancelReservation } from '@/domain/reservations/useCancelReservation';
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
  /** What the guest has read. Absent for a request, which costs nothing to take back. */
  terms?: RefundTerms;
  /** Whether the guest chose the method, or only would have got it. */
  hasChosenMethod: boolean;
  refundMethod: RefundMethod;
  refundAmount: number;
};

type Outcome = {
  is: 'cancelled' | 'accepted' | 'changed' | 'refused';
  message?: string;
  /** Asking again can't help. */
  isFinal?: boolean;
};

const isCancelledByGuest = ({ status, cancelled_by_role }: Reservation) =>
  status === ReservationStatuses.CANCELLED && cancelled_by_role === 'Swimmer';

/** Calls the booking off, unless what the guest has read no longer holds. */
export function useCallOff(
  { reservation, guestPass, refresh }: BookingToCancel,
  loadTerms: () => Promise<RefundTerms | undefined>,
) {
  const send = useCancelReservation();

  return async function callOff({ reason, note, terms, ...refund }: Wish): Promise<Outcome> {
    // The free period may have ended since, or the host may have answered.
    const [latest, latestTerms] = await Promise.all([refresh(), loadTerms()]);
    if (!latest || !latestTerms) return { is: 'refused' };
    // An earlier press has done it, and its answer got lost.
    if (isCancelledByGuest(latest)) return { is: 'cancelled' };
    if (!BookingService.isAvailableToCancel(latest))
      return { is: 'refused', message: 'It can no longer be cancelled.', isFinal: true };
    if (!terms && latest.status !== ReservationStatuses.PENDING) return { is: 'accepted' };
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
    const { done, message } = await send({
      booking_id: Number(reservation.id),
      cancel_reason: reason,
      cancel_reason_message: note.trim() || reason,
      ...(isCredit && refund.hasChosenMethod && { refund_type: 'Credits' }),
    });
    return done ? { is: 'cancelled' } : { is: 'refused', message };
  };
}
