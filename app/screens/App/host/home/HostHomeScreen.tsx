/*
 * Puts the newer Today together: the shared home page under `HeaderV2`, with a banner about the
 * bookings that wait for an answer. The home and the count of pending requests are loaded by
 * separate hooks, and the count's forced refetch is handed to the home as its `onRefresh`. While
 * the count is awaited, a skeleton takes the banner's place.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useHostHeaderActions } from '@/domain/hosting/header/useHostHeaderActions';
import type { HostHomeRoutes } from '@/screens/App/navigation/HostHomeRoutes';
import { HostHomePage } from './HostHomePage';
import { HeaderV2 } from './header/HeaderV2';
import { PendingRequestsBanner, PendingRequestsSkeleton } from './PendingRequestsBanner';
import { useHostHome } from './useHostHome';
import { usePendingHostBookingsCount } from './usePendingHostBookingsCount';

/** The host's Today, under `onboardingV2` and `proTab`. */
export function HostHomeScreen({ navigation }: NativeStackScreenProps<HostHomeRoutes, 'HostHomeScreen'>) {
  const { headerRight, hostingGuideSheet } = useHostHeaderActions();
  const { pendingCount, firstRequestId, isAwaited, fetchPendingCount } = usePendingHostBookingsCount();
  const home = useHostHome({ count: 2, onRefresh: () => fetchPendingCount({ force: true }) });
  const { navigate } = useAppNavigation();

  function openRequests() {
    // The banner also shows while the count is undefined, so a press can come without a request to
    // open. The list of upcoming reservations then takes its place.
    if (!firstRequestId) return navigate('HostAllReservationsScreen', { status: 'Upcoming' });
    // The event wants a number, the route takes the id as it is.
    SegmentService.client?.hostPressedViewReservation({ bookingId: Number(firstRequestId) });
    navigate('ReservationDetails', {
      bookingId: firstRequestId,
      isHost: true,
      afterChange: () => void home.refresh(),
    });
  }

  return (
    <>
      <HostHomePage
        home={home}
        header={
          <HeaderV2 onProfilePress={() => navigation.navigate('ProfileScreen')} headerActions={headerRight} />
        }
        banner={
          isAwaited ? (
            <PendingRequestsSkeleton />
          ) : (
            <PendingRequestsBanner pendingCount={pendingCount} onPress={openRequests} />
          )
        }
        testID="HostHomeScreen"
      />
      {hostingGuideSheet}
    </>
  );
}
