/*
 * Defines the typed query for a listing's guest limit, type and stored booking preferences, so
 * that its variables and result are checked wherever it is used.
 */
import type {
  GetListingAvailabilityDetailsQuery,
  GetListingAvailabilityDetailsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getListingAvailabilityDetails: TypedDocumentNode<
  GetListingAvailabilityDetailsQuery,
  GetListingAvailabilityDetailsQueryVariables
> = gql`
  query getListingAvailabilityDetails($id: Int!) {
    myPool(id: $id) {
      id
      max_guests
      instant_group_size
      default_instant_booking
      listingType {
        id
        name
      }
    }
  }
`;
