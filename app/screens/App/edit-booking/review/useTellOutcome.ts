/*
 * Turns the result of answering a change request into the status sheet the user sees. `tell`
 * compares the returned status with the one that counts as success for that action: a match goes
 * through `finish`, whose sheet leaves the flow when pressed, and anything else is logged and
 * shown as an error. Both paths reload the bookings, the first on the press and the second at
 * once.
 */
import { useApolloClient } from '@/core/graphql/hooks';
import { Logger } from '@/core/logging/Logger';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { StatusSheetContent } from '@/domain/booking-changes/EditBookingValue';
import { EditBookingSuccessStatus } from '@/domain/booking-changes/sending/EditBookingSuccessStatus';
import { OUTCOME_UNKNOWN } from '@/domain/booking-changes/sending/sendChange';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import type { ReviewAnswer } from './useReviewBookingActions';

export const CHANGES_ACCEPTED: StatusSheetContent = {
  title: 'Changes accepted!',
  description: 'The reservation details have been updated',
  statusType: 'success',
};

/**
 * The keys also index `EditBookingSuccessStatus`, so an action added here needs a success status
 * of the same name there.
 */
const TELL = {
  approve: {
    done: CHANGES_ACCEPTED,
    refused: { title: "Something isn't quite right.", description: 'Your request was not sent.' },
  },
  decline: {
    done: {
      title: 'Changes declined',
      description: 'The reservation details have not changed',
      statusType: 'error',
    },
    refused: { title: "Something isn't quite right.", description: 'Please try again' },
  },
  cancel: {
    done: {
      title: 'Request canceled',
      description: "You've canceled your request and the reservation details has not changed.",
      statusType: 'error',
    },
    refused: { title: "Something isn't quite right", description: 'Please try again' },
  },
} as const;

/** Shows what came of an answer to a change. */
export function useTellOutcome() {
  const client = useApolloClient();
  const { setStatusSheet, handleBackAction } = useEditBookingContext();

  /** The last word, after which the flow ends. What lies beneath is loaded anew only then, and nothing jumps here. */
  const finish = (content: StatusSheetContent) =>
    setStatusSheet({
      ...content,
      onPress() {
        handleBackAction(true);
        void refetchBookings(client);
      },
    });

  function tell(action: keyof typeof TELL, { status, message, error, isUnknown, otherTerms }: ReviewAnswer) {
    const { done, refused } = TELL[action];
    if (status === EditBookingSuccessStatus[action])
      return finish(otherTerms ? { ...done, description: otherTerms } : done);

    Logger.ddReport(error ?? { name: 'reviewChanges', message: message ?? `Unexpected status: ${status}` });
    // A status other than the expected one, such as REPLACED, keeps the refusal title and shows
    // its own message, or the default where that is empty. Without a status, an unknown outcome
    // outranks any message, so nobody reads that a change failed when it may have gone through. No
    // `onPress` is passed here, as the flow does not end.
    setStatusSheet({
      ...(status
        ? { ...refused, description: message || refused.description }
        : {
            title: "Something isn't quite right.",
            description: isUnknown
              ? OUTCOME_UNKNOWN
              : (message ?? 'There was an error submitting your request. Please try again.'),
          }),
      statusType: 'error',
    });
    // The change may have been taken back, or answered on another phone.
    void refetchBookings(client);
  }

  return { tell, finish };
}
