import type { Reason } from '@/components/reasons/Reason';
import { SegmentService } from '@/core/analytics/SegmentService';
import {
  GuestDeclineId,
  guestDeclineReasons,
  HostDeclineId,
  hostDeclineReasons,
} from '@/domain/bookings/reasons/declineReasons';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';

type HostEvent = 'hostSelectedDeclineReason' | 'hostRespondedReservationAdjustmentRequest';

/** How the steps differ for a host, who declines a guest's change, and for a guest, who declines a host's. */
export function useDecliningSide() {
  const { isHost, bookingId, reservation, guestPass } = useReservationContext();
  const otherId = isHost ? HostDeclineId.OTHER : GuestDeclineId.OTHER;
  return {
    otherSide: isHost ? 'guest' : 'host',
    reasons: isHost ? hostDeclineReasons : guestDeclineReasons,
    /** The ids of the two lists overlap. */
    isOther: ({ id }: Reason) => id === otherId,
    /** Guests are not tracked here. */
    trackHost(event: HostEvent, details: object) {
      if (!isHost) return;
      SegmentService.client?.[event]({
        bookingId,
        ...details,
        ...getBookingPassTrackingAttributes(reservation, guestPass),
      });
    },
  };
}
