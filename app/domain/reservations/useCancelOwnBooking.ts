import type { CancelReservationInput } from '@/core/graphql/generated';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { hideToast, showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useCancelReservation } from './useCancelReservation';

/**
 * Calls a booking off for its guest, whose credits may have grown then. Otherwise it tells why the booking still
 * stands. The answer is whether to go on.
 */
export function useCancelOwnBooking() {
  const cancel = useCancelReservation();

  return async function cancelOwnBooking(data: CancelReservationInput): Promise<boolean> {
    const hasSignedOut = watchSession();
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
