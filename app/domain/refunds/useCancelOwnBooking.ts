import type { CancelReservationInput } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { UNPAID } from '@/domain/bookings/statusGroups';
import { awaitsRefundChoice } from '@/domain/reservations/cancellation/awaitsRefundChoice';
import { readCanceller } from '@/domain/reservations/cancellation/readCanceller';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { describeCancellation, type Expected } from './describeCancellation';
import { isWithinPolicy } from './isWithinPolicy';
import type { CancellationOutcome } from './readCancellation';
import { CANCELLED_BY_HOST, CHOOSE_REFUND } from './refundTexts';
import { useCancelAsGuest } from './useCancelAsGuest';

/**
 * Whether what the guest has read no longer holds: a request that cost nothing may be accepted by now, or the free
 * period be over.
 */
const hasChanged = (read: Reservation, latest: Reservation, wasInTime: boolean) =>
  latest.status !== read.status || (wasInTime && !UNPAID.includes(latest.status) && !isWithinPolicy(latest));

/**
 * Calls a booking off for its guest, whose credits may have grown then, and tells what came of it. Otherwise it tells
 * why the booking still stands, and gives nothing.
 */
export function useCancelOwnBooking(reservation: Reservation) {
  const client = useApolloClient();
  const cancel = useCancelAsGuest();

  return async function cancelOwnBooking(
    data: CancelReservationInput,
    wasInTime: boolean,
  ): Promise<CancellationOutcome | undefined> {
    const hasSignedOut = watchSession();
    const latest = await fetchReservation(client, data.booking_id);
    if (hasSignedOut()) return undefined;
    if (latest && !readCanceller(latest) && hasChanged(reservation, latest, wasInTime)) {
      showToast({
        type: ToastTypes.INFO,
        text1: 'Your reservation has changed',
        text2: 'Please go back to it and check what you get back before you cancel.',
        visibilityTime: READING_MS,
      });
      return undefined;
    }
    const { outcome, message } = await cancel(data);
    if (hasSignedOut()) return undefined;
    if (outcome) {
      tellOutcome(outcome, reservation, {
        isUnpaid: UNPAID.includes(reservation.status),
        isWithinPolicy: wasInTime,
        hasChosenCredits: data.refund_type === 'Credits',
      });
      void refreshUserCache();
      return outcome;
    }
    showToast({
      type: ToastTypes.ERROR,
      text1: 'Error cancelling reservation',
      text2: message ?? 'Please check your connection and try again.',
      visibilityTime: READING_MS,
    });
    Logger.ddReport({
      name: 'Error cancelling reservation',
      message: `There was an error cancelling the reservation\n ${message ?? 'No answer'}`,
    });
    return undefined;
  };
}

const READING_MS = 7000;

/** The booking's page comes next. There a guest whose host was quicker chooses the refund. */
function tellOutcome(outcome: CancellationOutcome, reservation: Reservation, expected: Expected) {
  const { cost, refund } = describeCancellation(outcome, reservation, expected);
  const isByHost = outcome.cancelledBy === 'host';
  const hasChoice = outcome.booking && awaitsRefundChoice(outcome.booking);
  showToast({
    type: isByHost ? ToastTypes.INFO : ToastTypes.API_SUCCESS,
    text1: isByHost ? CANCELLED_BY_HOST : 'Reservation cancelled',
    text2: hasChoice ? CHOOSE_REFUND : [cost, refund].filter(Boolean).join(' '),
    visibilityTime: READING_MS,
  });
}
