import type {
  DeclineEditReservationMutation,
  DeclineEditReservationMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** The other side's no to a change. */
export const declineEditReservation: TypedDocumentNode<
  DeclineEditReservationMutation,
  DeclineEditReservationMutationVariables
> = gql`
  mutation declineEditReservation($data: DeclineEditReservationTypeInput!) {
    declineEditReservation(data: $data) {
      status
      message
    }
  }
`;
