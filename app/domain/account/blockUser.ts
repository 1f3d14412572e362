/*
 * Typed mutation that blocks a user and selects both block lists of `meUser`, blocked and blocked
 * by, in its answer.
 */
import type { BlockUserMutation, BlockUserMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const blockUser: TypedDocumentNode<BlockUserMutation, BlockUserMutationVariables> = gql`
  mutation blockUser($data: BlockUserInput!) {
    blockUser(data: $data) {
      meUser { blocked_user_ids blocked_by_user_ids }
    }
  }
`;
