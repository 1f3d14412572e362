import { millisecondsInSecond } from 'date-fns/constants';
import { useRef } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import type {
  PreApproveReservationMutation,
  PreApproveReservationMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { showError } from '@/core/toast/showError';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { readBookingAnswer } from '@/domain/reservations/readBookingAnswer';

const preApproveReservation: TypedDocumentNode<
  PreApproveReservationMutation,
  PreApproveReservationMutationVariables
> = gql`
  mutation preApproveReservation($data: PreApproveReservationInput!) {
    preApproveReservation(data: $data) {
      status
      message
    }
  }
`;

const DONE = { doneStatuses: ['PRE_APPROVE_BOOKING_SUCCESSFULL'] };

/** The sheet has gone by then, and whatever moves next is seen. */
const SHEET_CLOSING = 0.2 * millisecondsInSecond;

type Options = {
  /** Once the sheet has closed: fetches the conversation's booking again. */
  onApproved(): void;
};

/** The host's yes to an inquiry: its guest can then book what they asked for at once. */
export function usePreApproveReservation({ onApproved }: Options) {
  const client = useApolloClient();
  const [send] = useMutation(preApproveReservation, ownErrors);
  const asked = useRef<{ bookingId: string | number; close(): void }>(undefined);

  const [submit, loading] = useSubmit(async () => {
    if (!asked.current) return;
    const { close } = asked.current;
    const bookingId = Number(asked.current.bookingId);
    const answer = await send({ variables: { data: { booking_id: bookingId } } });
    const status = BookingStatuses.PreApproved;
    const { done, message } = await readBookingAnswer(client, answer, { bookingId, status, ...DONE });
    if (!done) return showError(message ?? 'Something went wrong');
    close();
    setTimeout(onApproved, SHEET_CLOSING);
  });

  return {
    loading,
    /** For the sheet's `submit`, which names the booking that it shows and how it closes. */
    preApprove(bookingId: string | number, close: () => void) {
      asked.current = { bookingId, close };
      submit();
    },
  };
}
