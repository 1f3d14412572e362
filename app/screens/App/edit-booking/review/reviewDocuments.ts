import type {
  ApproveBookingChangesMutation,
  ApproveBookingChangesMutationVariables,
  CancelBookingChangesMutation,
  CancelBookingChangesMutationVariables,
  DeclineBookingChangesMutation,
  DeclineBookingChangesMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** With a secret, the phone still has to confirm the payment. */
export const approveBookingChanges: TypedDocumentNode<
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

export const declineBookingChanges: TypedDocumentNode<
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

export const cancelBookingChanges: TypedDocumentNode<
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
