/*
 * The GraphQL operations for a host's claim on a deposit: one reads the reservation with its
 * deposit, the other files the claim.
 */
import type {
  SecurityDepositForReservationDetailsQuery,
  SecurityDepositForReservationDetailsQueryVariables,
  SubmitHostClaimMutation,
  SubmitHostClaimMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { securityDepositFragment } from '@/domain/reservations/moneyFragments';

/**
 * The fragment's definition has to be appended, because the query spreads it by name.
 */
export const securityDepositForReservationDetails: TypedDocumentNode<
  SecurityDepositForReservationDetailsQuery,
  SecurityDepositForReservationDetailsQueryVariables
> = gql`
  query securityDepositForReservationDetails($bookingId: Int!) {
    reservationDetails(id: $bookingId) {
      id
      security_deposit {
        ...SecurityDeposit
      }
      poolPrivate {
        id
        country_code
        user {
          id
        }
      }
    }
  }
  ${securityDepositFragment}
`;

/**
 * A refusal can arrive as `succeeded: false` with a message and no error, so callers must look at
 * the answer itself.
 */
export const submitHostClaim: TypedDocumentNode<SubmitHostClaimMutation, SubmitHostClaimMutationVariables> =
  gql`
    mutation submitHostClaim($data: HostClaimInput!) {
      submitHostClaim(data: $data) {
        succeeded
        message
      }
    }
  `;
