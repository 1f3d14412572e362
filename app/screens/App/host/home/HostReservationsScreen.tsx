import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useEffect, useEffectEvent } from 'react';
import { NotBuiltYet } from '@/components/NotBuiltYet';
import { SegmentService } from '@/core/analytics/SegmentService';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';

type Props = BottomTabScreenProps<HostTabRoute, 'HostBookingsTab'>;

export function HostReservationsScreen({ navigation, route }: Props) {
  const { navigate } = useAppNavigation();
  const { bookingId, goToReview, openInitiateRefundModal } = route.params ?? {};

  // The app can open on this screen, so it lifts the launch screen.
  useEffect(() => {
    hideSplashAfterPaint();
  }, []);

  // A link to a booking opens this tab, and goes on from here.
  const openBooking = useEffectEvent((id: string | number) => {
    if (goToReview) navigate('HostBookingReview', { bookingPendingReviewOrId: String(id) });
    else {
      SegmentService.client?.hostPressedViewReservation({ bookingId: Number(id) });
      navigate('ReservationDetails', { bookingId: id, isHost: true, openInitiateRefundModal });
    }
    navigation.setParams({ bookingId: null, goToReview: false });
  });
  useEffect(() => {
    if (bookingId) openBooking(bookingId);
  }, [bookingId]);

  return <NotBuiltYet title="Bookings" />;
}
