/*
 * Sends a host's review as one `HostReviewInput` and asks back just the status and message of the
 * outcome.
 */
import type { HostReviewStoreMutation, HostReviewStoreMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const hostReviewStore: TypedDocumentNode<HostReviewStoreMutation, HostReviewStoreMutationVariables> =
  gql`
  mutation hostReviewStore($data: HostReviewInput!) {
    hostReviewStore(data: $data) { status message }
  }
`;
