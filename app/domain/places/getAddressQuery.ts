import type { GetAddressQuery, GetAddressQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** The place at a position, in words. */
export const getAddressQuery: TypedDocumentNode<GetAddressQuery, GetAddressQueryVariables> = gql`
  query getAddress($data: PositionInput!) {
    getAddress(data: $data)
  }
`;
