/*
 * Asks for the number of abandoned carts of one pool, typed so that callers must pass a numeric id
 * and get the generated result type back.
 */
import type {
  GetAbandonCartFansCountQuery,
  GetAbandonCartFansCountQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getAbandonCartFansCount: TypedDocumentNode<
  GetAbandonCartFansCountQuery,
  GetAbandonCartFansCountQueryVariables
> = gql`
  query getAbandonCartFansCount($id: Int!) {
    myPool(id: $id) {
      __typename
      id
      abandoned_carts
    }
  }
`;
