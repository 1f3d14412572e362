/*
 * Sends a guest's review as one `ReviewInput` and asks back its status and message.
 */
import type { ReviewPoolMutation, ReviewPoolMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const reviewPool: TypedDocumentNode<ReviewPoolMutation, ReviewPoolMutationVariables> = gql`
  mutation reviewPool($data: ReviewInput!) {
    reviewPool(data: $data) { status message }
  }
`;
