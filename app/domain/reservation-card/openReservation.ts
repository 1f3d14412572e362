import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes } from '@/core/navigation/routes';

/**
 * Opens the page of the guest's own booking. One that lies further down in the stack belongs to another booking, and
 * stays there.
 */
export const openReservation = (
  id: string | undefined,
  more?: Pick<RootRoutes['ReservationDetails'], 'goToReview'>,
) =>
  RootNavigation.navigate(
    'ReservationDetails',
    { bookingId: Number(id ?? 0), isHost: false, ...more },
    { pop: false },
  );
