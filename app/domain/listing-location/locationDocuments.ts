/*
 * The mutation that stores a listing's address and the query that reads it back, each typed with
 * its generated result and variables.
 */
import type {
  GetListingDetailsForLocationQuery,
  GetListingDetailsForLocationQueryVariables,
  SavePoolLocationMutation,
  SavePoolLocationMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const savePoolLocation: TypedDocumentNode<
  SavePoolLocationMutation,
  SavePoolLocationMutationVariables
> = gql`
    mutation savePoolLocation($data: PoolLocationInput!) {
      savePoolLocation(data: $data) {
        pool_id
        status
        message
      }
    }
  `;

/**
 * `$id` is an Int, so callers convert with `Number(listingId)`, whereas the mutation's `pool_id`
 * is sent as a string.
 */
export const getListingDetailsForLocation: TypedDocumentNode<
  GetListingDetailsForLocationQuery,
  GetListingDetailsForLocationQueryVariables
> = gql`
  query getListingDetailsForLocation($id: Int!) {
    myPool(id: $id) {
      id
      full_address
      latitude_round
      longitude_round
    }
  }
`;
