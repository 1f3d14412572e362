/*
 * Holds the GraphQL operations for changing a listing's cancellation policy: one reads the current
 * policy, one the policies on offer, and one saves the choice. Each is typed with its generated
 * result and variables, so a changed selection has to go together with regenerated types.
 */
import type {
  CancellationPoliciesQuery,
  CancellationPoliciesQueryVariables,
  GetListingDetailsForCancellationPolicyScreenQuery,
  GetListingDetailsForCancellationPolicyScreenQueryVariables,
  SavePoolCancellationPolicyMutation,
  SavePoolCancellationPolicyMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getListingDetailsForCancellationPolicyScreen: TypedDocumentNode<
  GetListingDetailsForCancellationPolicyScreenQuery,
  GetListingDetailsForCancellationPolicyScreenQueryVariables
> = gql`
  query getListingDetailsForCancellationPolicyScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      max_guests
      cancellation_policy { id title hours description }
    }
  }
`;

/**
 * The active flag marks what is open to new choices; hours identify the retired and the
 * recommended policy.
 */
export const cancellationPoliciesQuery: TypedDocumentNode<
  CancellationPoliciesQuery,
  CancellationPoliciesQueryVariables
> = gql`
  query cancellationPolicies {
    cancellationPolicies { id title description hours active }
  }
`;

/**
 * Selects status and message because a refusal may come back as data and not as a GraphQL error.
 */
export const savePoolCancellationPolicy: TypedDocumentNode<
  SavePoolCancellationPolicyMutation,
  SavePoolCancellationPolicyMutationVariables
> = gql`
  mutation savePoolCancellationPolicy($data: PoolCancellationPolicyInput!) {
    savePoolCancellationPolicy(data: $data) { status message }
  }
`;
