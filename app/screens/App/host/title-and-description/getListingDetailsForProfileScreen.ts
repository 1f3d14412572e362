/*
 * Reads one listing's title, description and type by its numeric id, with the generated types
 * tying variables and result to the query.
 */
import type {
  GetListingDetailsForProfileScreenQuery,
  GetListingDetailsForProfileScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getListingDetailsForProfileScreen: TypedDocumentNode<
  GetListingDetailsForProfileScreenQuery,
  GetListingDetailsForProfileScreenQueryVariables
> = gql`
  query getListingDetailsForProfileScreen($id: Int!) {
    myPool(id: $id) {
      id
      title
      description
      listingType {
        id
        name
      }
    }
  }
`;
