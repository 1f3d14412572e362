import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { HelperService } from '@/domain/bookings/HelperService';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { findRefundProblem } from '@/domain/reservations/cancellation/findRefundProblem';
import { isHostOf } from '@/domain/reservations/isHostOf';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { getAcceptedOffer } from '@/domain/reservations/specialOffer';
import { useReservationContext } from './ReservationDetailsContext';

const WAITING_CHANGE = 'EditBookingReviewChangesScreen' as const;

/** What can be done from the page of a reservation. */
export function useReservationActions(reservation: Reservation) {
  const navigation = useAppNavigation();
  const { isHost, guestPass, setReservationChanged } = useReservationContext();
  const otherSide = isHost ? reservation.user : reservation.poolPrivate.user;
  const event = {
    bookingId: Number(reservation.id),
    ...getBookingPassTrackingAttributes(reservation, guestPass),
  };

  const hasOffer = !!getAcceptedOffer(reservation);

  const change = (flow: { isRescheduleFlow?: boolean; isSpecialOfferEdit: boolean }) => {
    const params = {
      bookingId: Number(reservation.id),
      ...flow,
      // One change at a time: what is asked for already comes first.
      screen: HelperService.isEditedBooking(reservation) ? WAITING_CHANGE : undefined,
      backAction: setReservationChanged,
    };
    // A flow of its own: one that lies further down is of another booking.
    navigation.navigate('EditBookingScreen', params, { pop: false });
  };

  const openRefund = (latest: Reservation) => navigation.navigate('InitiateRefund', { reservation: latest });

  return {
    otherSide,
    event,
    contact() {
      if (isHost) SegmentService.client?.hostPressedMessageFromReservationPage(event);
      const { id, firstname, img_url } = otherSide;
      navigation.navigate('ConversationScreen', {
        receivers: [{ id: String(id), firstName: firstname ?? '', lastName: '', imageUrl: img_url ?? '' }],
        isHostForThread: isHost,
      });
    },
    makeChanges: () => change({ isSpecialOfferEdit: hasOffer }),
    // A host's offer keeps its price only where they see it.
    reschedule: () => change({ isRescheduleFlow: true, isSpecialOfferEdit: isHost && hasOffer }),
    refund: () => openRefund(reservation),
    /** For who has followed a link, which may be an old one. */
    async refundIfOpen(refresh: () => Promise<Reservation | undefined>) {
      const hasLeft = whereabouts.watch();
      // The page may have been open since before the stay.
      const latest = (await refresh()) ?? reservation;
      if (hasLeft()) return;
      // The page finds out whose side it is on only after this.
      const problem = findRefundProblem(latest, isHostOf(latest, userStore.getState().user?.id));
      if (problem) showError(problem);
      else openRefund(latest);
    },
    checkIn: () => navigation.navigate('CheckInScreen', { reservation }),
  };
}
