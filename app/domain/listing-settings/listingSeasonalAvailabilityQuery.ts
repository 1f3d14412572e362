/*
 * Asks the server when a listing's season opens and ends, along with a message on peak demand, all
 * under the server's own snake_case names.
 */
import type {
  ListingSeasonalAvailabilityQuery,
  ListingSeasonalAvailabilityQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const listingSeasonalAvailabilityQuery: TypedDocumentNode<
  ListingSeasonalAvailabilityQuery,
  ListingSeasonalAvailabilityQueryVariables
> = gql`
  query listingSeasonalAvailability($data: ListingSeasonalAvailabilityInput!) {
    listingSeasonalAvailability(data: $data) {
      open_from
      open_to
      peak_demand_message
    }
  }
`;
