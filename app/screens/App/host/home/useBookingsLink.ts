/*
 * Turns the route params of the bookings tab into actions: a status picks the list to show, and a
 * booking id opens its review or its details. Each effect hands its param to an effect event,
 * which acts and then clears what it used.
 */
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useEffect, useEffectEvent } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import type { HostHome } from './useHostHome';

type Screen = Pick<BottomTabScreenProps<HostTabRoute, 'HostBookingsTab'>, 'navigation' | 'route'>;

/** A link to a booking, or to the past or upcoming ones, opens the bookings tab and goes on from here, once. */
export function useBookingsLink({ navigation, route }: Screen, { setStatus, refresh }: HostHome) {
  const { navigate } = useAppNavigation();
  const { status, bookingId, goToReview, openInitiateRefundModal } = route.params ?? {};

  const showStatus = useEffectEvent((name: string) => {
    // Case does not matter: 'PAST' gives 'Past', and whatever is not 'past' gives 'Upcoming'.
    setStatus(name.toLowerCase() === 'past' ? 'Past' : 'Upcoming');
    navigation.setParams({ status: null });
  });
  useEffect(() => {
    if (status) showStatus(status);
  }, [status]);

  const openBooking = useEffectEvent((id: string | number) => {
    if (goToReview) navigate('HostBookingReview', { bookingPendingReviewOrId: String(id) });
    else {
      SegmentService.client?.hostPressedViewReservation({ bookingId: Number(id) });
      navigate('ReservationDetails', {
        bookingId: id,
        isHost: true,
        // Lets the details screen renew the lists of this home after a change to the booking.
        afterChange: () => void refresh(),
        openInitiateRefundModal,
      });
    }
    // Clearing the id runs the effect again, which then does nothing, and lets a later link to the
    // same booking count as a change.
    navigation.setParams({ bookingId: null, goToReview: false, openInitiateRefundModal: false });
  });
  useEffect(() => {
    if (bookingId) openBooking(bookingId);
  }, [bookingId]);
}
