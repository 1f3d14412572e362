/*
 * Reads a listing in one request along two ways: poolPublic takes its id as a number and gives the
 * LiveListing fields, listingDetails takes it as a string and gives the poolType.
 */
import type { GetAllSetDetailsQuery, GetAllSetDetailsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { liveListingFragment } from '@/screens/App/host/onboarding-v2/milestones/getLiveListingDetails';

export const getAllSetDetails: TypedDocumentNode<GetAllSetDetailsQuery, GetAllSetDetailsQueryVariables> = gql`
  query getAllSetDetails($id: Int!, $listingId: ID!) {
    poolPublic(id: $id) {
      id
      zip_code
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
