import type { CancelReservationInput } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { hideToast, showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { ReservationStatuses } from '@/domain/reservations/ReservationStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { useCancelReservation } from '@/domain/reservations/useCancelReservation';
import { isWithinPolicy } from './isWithinPolicy';

/** What the guest has read: a request that costs nothing may be accepted since, and the free period over. */
const hasChanged = (read: Reservation, latest: Reservation, wasInTime: boolean) =>
  latest.status !== read.status ||
  (wasInTime && latest.status !== ReservationStatuses.PENDING && !isWithinPolicy(latest));

/**
 * Calls a booking off for its guest, whose credits may have grown then. Otherwise it tells why the booking still
 * stands. The answer is whether to go on.
 */
export function useCancelOwnBooking(reservation: Reservation) {
  const client = useApolloClient();
  const cancel = useCancelReservation();

  return async function cancelOwnBooking(data: CancelReservationInput, wasInTime: boolean): Promise<boolean> {
    const hasSignedOut = watchSession();
    const latest = await fetchReservation(client, data.booking_id);
    if (hasSignedOut()) return false;
    if (latest && hasChanged(reservation, latest, wasInTime)) {
      showToast({
        type: ToastTypes.INFO,
        text1: 'Your reservation has changed',
        text2: 'Please go back to it and check what you get back before you cancel.',
        visibilityTime: 7000,
      });
      return false;
    }
    const { done, message } = await cancel(data);
    if (hasSignedOut()) return false;
    if (done) {
      // An earlier failure would otherwise be read as this answer.
      hideToast();
      void refreshUserCache();
      return true;
    }
    showToast({
      type: ToastTypes.ERROR,
      text1: 'Error cancelling reservation',
      text2: message ?? 'Please check your connection and try again.',
      visibilityTime: 7000,
    });
    Logger.ddReport({
      name: 'Error cancelling reservation',
      message: `There was an error cancelling the reservation\n ${message ?? 'No answer'}`,
    });
    return false;
  };
}
