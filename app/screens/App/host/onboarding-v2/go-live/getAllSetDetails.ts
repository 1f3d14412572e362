import type { GetAllSetDetailsQuery, GetAllSetDetailsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getAllSetDetails: TypedDocumentNode<GetAllSetDetailsQuery, GetAllSetDetailsQueryVariables> = gql`
  query getAllSetDetails($id: Int!, $listingId: ID!) {
    poolPublic(id: $id) {
      id
      city
      state
      zip_code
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
        price_tiers {
          max_guests
          hourly_price
        }
      }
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
`;
