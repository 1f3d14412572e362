import type {
  ApproveBookingChangesMutation,
  ApproveBookingChangesMutationVariables,
  CancelBookingChangesMutation,
  CancelBookingChangesMutationVariables,
  DeclineBookingChangesMutation,
  DeclineBookingChangesMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { isDeepEqual } from '@/core/isDeepEqual';
import { useRefreshUserStatus } from '@/core/session/useRefreshUserStatus';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { EditBookingSuccessStatus } from '@/domain/booking-changes/sending/EditBookingSuccessStatus';
import { fetchLatest } from '@/domain/booking-changes/sending/findLostAnswer';
import { findOtherTerms, findOutcome, type Outcome } from '@/domain/booking-changes/sending/findOutcome';
import { paymentContext } from '@/domain/payments/paymentContext';

export type ReviewAnswer = {
  /** Absent where the server has given no answer. */
  status?: string | null;
  message?: string | null;
  clientSecret?: string | null;
  error?: unknown;
  /** What was accepted, where that is not what was on the screen. */
  otherTerms?: string;
  /** Nobody can tell whether it went through. */
  isUnknown?: boolean;
};

const REPLACED: ReviewAnswer = {
  status: 'REPLACED',
  message: 'These changes are not the latest any more. Please check the new ones before you answer.',
};

/** Makes no claim about an earlier press, whose fate may be unknown. */
const UNREACHABLE =
  'We could not load the latest on this request. Please check your connection and try again.';

/** The request with its terms and their price. */
const readRequest = ({ booking_update_request, edited_fields }: BookingInfo) => [
  booking_update_request?.id,
  edited_fields,
];

/**
 * The answers to a change that waits for one. None of them rejects; an answer that got lost is found in the booking.
 */
export function useReviewBookingActions(bookingId?: string | number) {
  const client = useApolloClient();
  const refreshUserStatus = useRefreshUserStatus();
  const { booking } = useEditBookingContext();
  const booking_id = Number(bookingId);

  async function ask<Data, Variables extends object>(
    mutation: TypedDocumentNode<Data, Variables>,
    variables: Variables,
    read: (data: Data) => ReviewAnswer,
    { outcome, status }: { outcome: Outcome; status: string },
  ): Promise<ReviewAnswer> {
    const { data, error } = await client
      .mutate({
        mutation,
        variables: variables as never,
        context: paymentContext,
      })
      .catch((reason: unknown) => ({ data: undefined, error: reason }));
    void refreshUserStatus();
    if (data) return read(data as Data);
    if (!booking || isServerRefusal(error)) return { error };
    const found = await findOutcome(client, booking);
    return found === outcome ? { status } : { error, isUnknown: found === 'unknown' };
  }

  /** An answer does not name its request. So it is only sent while the latest request is the one on the screen. */
  async function answerShown(send: () => Promise<ReviewAnswer>): Promise<ReviewAnswer> {
    const latest = await fetchLatest(client, booking_id);
    if (!latest || !booking) return { message: UNREACHABLE };
    // Where no request is left, the server refuses the answer and says why.
    const isReplaced =
      !!latest.booking_update_request && !isDeepEqual(readRequest(latest), readRequest(booking));
    return isReplaced ? REPLACED : send();
  }

  async function accept(variables: ApproveBookingChangesMutationVariables): Promise<ReviewAnswer> {
    const status = EditBookingSuccessStatus.approve;
    const expected = { outcome: 'accepted', status } as const;
    const answer = await ask(
      approveBookingChanges,
      variables,
      (data) => data.approveEditReservation,
      expected,
    );
    if (!booking || answer.clientSecret || answer.isUnknown) return answer;
    if (answer.status === status) return { status, otherTerms: await findOtherTerms(client, booking) };
    // An earlier press may have done it, whose answer got lost, or another phone.
    return (await findOutcome(client, booking)) === 'accepted' ? { status } : answer;
  }

  return {
    acceptChanges: (variables: ApproveBookingChangesMutationVariables) =>
      answerShown(() => accept(variables)),
    declineChanges: () =>
      answerShown(() =>
        ask(
          declineBookingChanges,
          { data: { booking_id, cancel_chat_message: '', decline_reason: '' } },
          (data) => data.declineEditReservation,
          { outcome: 'dropped', status: EditBookingSuccessStatus.decline },
        ),
      ),
    cancelChangeRequest: () =>
      ask(cancelBookingChanges, { data: { booking_id } }, (data) => data.cancelEditReservationRequest, {
        outcome: 'dropped',
        status: EditBookingSuccessStatus.cancel,
      }),
  };
}

/** An answer with a `clientSecret` means that the phone still has to confirm the payment. */
const approveBookingChanges: TypedDocumentNode<
  ApproveBookingChangesMutation,
  ApproveBookingChangesMutationVariables
> = gql`
  mutation approveBookingChanges($data: ApproveEditReservationInput!) {
    approveEditReservation(data: $data) {
      status
      message
      booking_id
      clientSecret: payment_client_secret
    }
  }
`;

const declineBookingChanges: TypedDocumentNode<
  DeclineBookingChangesMutation,
  DeclineBookingChangesMutationVariables
> = gql`
  mutation declineBookingChanges($data: DeclineEditReservationTypeInput!) {
    declineEditReservation(data: $data) {
      status
      message
    }
  }
`;

const cancelBookingChanges: TypedDocumentNode<
  CancelBookingChangesMutation,
  CancelBookingChangesMutationVariables
> = gql`
  mutation cancelBookingChanges($data: CancelEditReservationRequestInput!) {
    cancelEditReservationRequest(data: $data) {
      status
      message
    }
  }
`;
