import type { GetCoordsQuery, GetCoordsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** Where a place lies. Null for a text that names none. */
export const getCoordsQuery: TypedDocumentNode<GetCoordsQuery, GetCoordsQueryVariables> = gql`
  query getCoords($address: String!) {
    getCoords(address: $address) {
      lat
      lng
    }
  }
`;
