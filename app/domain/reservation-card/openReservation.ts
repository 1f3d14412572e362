import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes } from '@/core/navigation/routes';

/** The page of the guest's own booking. One that lies further down is of another booking, and stays there. */
export const openReservation = (
  id: string | undefined,
  more?: Pick<RootRoutes['ReservationDetails'], 'goToReview'>,
) =>
  RootNavigation.navigate(
    'ReservationDetails',
    { bookingId: Number(id ?? 0), isHost: false, ...more },
    { pop: false },
  );
