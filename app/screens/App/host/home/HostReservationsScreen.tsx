import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useEffect, useEffectEvent } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useUserStore } from '@/core/stores/userStore';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import { HostHomePage } from './HostHomePage';
import { Header } from './header/Header';
import { type HostHome, useHostHome } from './useHostHome';

type Props = BottomTabScreenProps<HostTabRoute, 'HostBookingsTab'>;

/** The host's home while neither `proTab` nor `onboardingV2` is on. */
export function HostReservationsScreen(props: Props) {
  const isSignedIn = useUserStore(({ user }) => user !== null);
  return isSignedIn ? <BookingsHome {...props} /> : null;
}

function BookingsHome({ navigation, route }: Props) {
  const home = useHostHome({ count: 3 });
  useBookingsLink({ navigation, route }, home);

  // In this generation, the other host screens begin with the first listing that guests can book.
  const hasLiveListing = !!home.firstLiveListing;
  const select = useEffectEvent(() => {
    const { selectedListingId, setSelectedListing } = useListingStore.getState();
    // A link may have selected another one while the home was loading.
    const listing = selectedListingId ? home.listing : home.firstLiveListing;
    if (!listing) return;
    setSelectedListing(listing);
    useHostAnalyticsStore.getState().setSelectedListing(listing);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, or news of the listings would undo the host's choice
  useEffect(() => select(), [hasLiveListing]);

  return <HostHomePage home={home} header={<Header />} testID="HostReservationsScreen" />;
}

/** A link to a booking, or to the past or upcoming ones, opens the bookings tab and goes on from here, once. */
function useBookingsLink(
  { navigation, route }: Pick<Props, 'navigation' | 'route'>,
  { setStatus, refresh }: HostHome,
) {
  const { navigate } = useAppNavigation();
  const { status, bookingId, goToReview, openInitiateRefundModal } = route.params ?? {};

  const showStatus = useEffectEvent((name: string) => {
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
        afterChange: () => void refresh(),
        openInitiateRefundModal,
      });
    }
    navigation.setParams({ bookingId: null, goToReview: false, openInitiateRefundModal: false });
  });
  useEffect(() => {
    if (bookingId) openBooking(bookingId);
  }, [bookingId]);
}
