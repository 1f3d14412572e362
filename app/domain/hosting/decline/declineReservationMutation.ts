import type {
  DeclineReservationMutation,
  DeclineReservationMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** The host's no to a request, with a note for the guest. */
export const declineReservationMutation: TypedDocumentNode<
  DeclineReservationMutation,
  DeclineReservationMutationVariables
> = gql`
  mutation declineReservation($data: ReservationInput!) {
    declineReservation(data: $data) {
      status
      message
    }
  }
`;
