import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { HelperService } from '@/domain/bookings/HelperService';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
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
    refund: () => navigation.navigate('InitiateRefund', { reservation }),
    checkIn: () => navigation.navigate('CheckInScreen', { reservation }),
  };
}
