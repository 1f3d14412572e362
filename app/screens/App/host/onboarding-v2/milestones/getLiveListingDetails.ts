/*
 * Defines what the milestone cards ask of the server: the fragment names the fields a card draws,
 * and the query spreads it beside the status, pause and time zone of the same pool, with the pool
 * type from a second lookup.
 */
import type {
  GetLiveListingDetailsQuery,
  GetLiveListingDetailsQueryVariables,
  LiveListingFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** The fields that `ListingLiveCard` shows. */
export const liveListingFragment: TypedDocumentNode<LiveListingFragment> = gql`
  fragment LiveListing on PoolPublic {
    city
    state
    country_code
    listingType {
      name
    }
    title
    images {
      cover
      url
    }
    max_guests
    currentPoolPrice {
      id
      price_tiers {
        max_guests
        hourly_price
      }
    }
  }
`;

/**
 * The spread works only because the fragment's own definition is interpolated at the end. Both ids
 * are required, one as a number and one as an ID.
 */
export const getLiveListingDetails: TypedDocumentNode<
  GetLiveListingDetailsQuery,
  GetLiveListingDetailsQueryVariables
> = gql`
  query getLiveListingDetails($id: Int!, $listingId: ID!) {
    poolPublic(id: $id) {
      id
      status
      pause_end
      time_zone
      ...LiveListing
    }
    listingDetails(listingId: $listingId) {
      ... on GetListingDetailsResponse {
        listing {
          ... on PoolListing {
            id
            poolType
          }
        }
      }
    }
  }
  ${liveListingFragment}
`;
