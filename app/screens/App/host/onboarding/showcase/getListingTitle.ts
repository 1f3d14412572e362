/*
 * Loads a listing's id and title by its integer id, typed so that callers get checked variables
 * and results.
 */
import type { GetListingTitleQuery, GetListingTitleQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getListingTitle: TypedDocumentNode<GetListingTitleQuery, GetListingTitleQueryVariables> = gql`
  query getListingTitle($id: Int!) {
    myPool(id: $id) {
      id
      title
    }
  }
`;
