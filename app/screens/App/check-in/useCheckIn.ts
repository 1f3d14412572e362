import { StackActions } from '@react-navigation/native';
import type { CheckInMutation, CheckInMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { refetchBookings } from '@/domain/reservations/refetchBookings';

const checkIn: TypedDocumentNode<CheckInMutation, CheckInMutationVariables> = gql`
  mutation checkIn($data: CheckInBookingInput!) {
    checkInBooking(data: $data) {
      message
      status
    }
  }
`;

const NOT_CHECKED_IN = "We couldn't check you in. Please try again.";

/**
 * Checks in and goes on to the reservation; false when that did not come about, which the guest is told. Asking
 * again does no harm, so a lost answer needs no more than another press.
 */
export function useCheckIn(bookingId: string) {
  const client = useApolloClient();

  return async (): Promise<boolean> => {
    const hasSignedOut = watchSession();
    const booking_id = Number(bookingId);
    const answer = await client
      .mutate({
        mutation: checkIn,
        variables: { data: { booking_id } },
        context: { skipGenericErrorHandler: true, timeoutMs: 30_000 },
      })
      .catch((error: unknown) => ({ data: undefined, error }));
    if (hasSignedOut()) return false;

    const { done, message } = readMutationAnswer(answer, { doneStatuses: ['CHECKED_IN_SUCCESS'] });
    if (!done) {
      const isAnswered = !answer.error || isServerRefusal(answer.error);
      showError((isAnswered && message) || NOT_CHECKED_IN);
      return false;
    }
    void refetchBookings(client);
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Check in successful' });
    // In place of the check-in, which nobody should come back to.
    RootNavigation.dispatch(
      StackActions.popTo(
        'ReservationDetails',
        { bookingId: booking_id, successfulCheckIn: true, isHost: false },
        { merge: true },
      ),
    );
    return true;
  };
}
