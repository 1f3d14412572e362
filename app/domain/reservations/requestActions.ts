/*
 * Documents for answering a booking request or a change to one, with a table that leads from an
 * action's name to the mutation to send. A caller picks a value of `RequestAction` and looks it up
 * in `ACTION_QUERY`. The three mutations ask for a status and a message, and the yes to a change
 * also for a payment secret, which arrives as `clientSecret`.
 */
import type {
  ApproveEditReservationMutation,
  ApproveEditReservationMutationVariables,
  ApproveReservationMutation,
  ApproveReservationMutationVariables,
  CancelEditReservationRequestMutation,
  CancelEditReservationRequestMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** The host's yes to a request. */
export const approveReservationMutation: TypedDocumentNode<
  ApproveReservationMutation,
  ApproveReservationMutationVariables
> = gql`
  mutation approveReservation($data: ReservationInput!) {
    approveReservation(data: $data) {
      status
      message
    }
  }
`;

/** The other side's yes to a change. */
export const approveEditReservation: TypedDocumentNode<
  ApproveEditReservationMutation,
  ApproveEditReservationMutationVariables
> = gql`
  mutation approveEditReservation($data: ApproveEditReservationInput!) {
    approveEditReservation(data: $data) {
      status
      message
      clientSecret: payment_client_secret
    }
  }
`;

/** Takes one's own change back. */
export const cancelEditReservationRequest: TypedDocumentNode<
  CancelEditReservationRequestMutation,
  CancelEditReservationRequestMutationVariables
> = gql`
  mutation cancelEditReservationRequest($input: CancelEditReservationRequestInput!) {
    cancelEditReservationRequest(data: $input) {
      status
      message
    }
  }
`;

/** What a host can do about a request from its card. */
export const RequestAction = {
  approveReservation: 'approveReservation',
  approveReservationChanges: 'approveEditReservation',
  cancelEditReservation: 'cancelEditReservation',
} as const;
/**
 * A union of the values, not of the keys: `'approveEditReservation'` belongs to it,
 * `'approveReservationChanges'` does not.
 */
export type RequestAction = (typeof RequestAction)[keyof typeof RequestAction];

/**
 * The variables have to fit the chosen action: the two approvals take `data`, the cancellation
 * takes `input`. The action's name can't serve to read the answer either, since
 * `cancelEditReservation` is answered under `cancelEditReservationRequest`.
 */
export const ACTION_QUERY = {
  [RequestAction.approveReservation]: { query: approveReservationMutation },
  [RequestAction.approveReservationChanges]: { query: approveEditReservation },
  [RequestAction.cancelEditReservation]: { query: cancelEditReservationRequest },
};
