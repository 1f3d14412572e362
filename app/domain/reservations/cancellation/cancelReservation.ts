import type { CancelReservationMutation, CancelReservationMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** For the guest or the host of a booking. */
export const cancelReservation: TypedDocumentNode<
  CancelReservationMutation,
  CancelReservationMutationVariables
> = gql`
  mutation cancelReservation($data: CancelReservationInput!) {
    cancelReservation(data: $data) {
      status
      message
    }
  }
`;

/** The only answer that means cancelled. */
export const CANCELLED = {
  doneType: 'CancelReservationResult' satisfies CancelReservationMutation['cancelReservation']['__typename'],
  doneStatuses: ['CANCELLED_BOOKING_SUCCESSFULL'],
};
