import type {
  ExemplaryHostsForOnboardingQuery,
  ExemplaryHostsForOnboardingQueryVariables,
  GetHostListingPhotoScoresQuery,
  GetHostListingPhotoScoresQueryVariables,
  GetHostListingPhotosQuery,
  GetHostListingPhotosQueryVariables,
  SetImageOrderMutation,
  SetImageOrderMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** A video tour is among them, as the image with a `playback_url`. */
export const listingPhotos: TypedDocumentNode<GetHostListingPhotosQuery, GetHostListingPhotosQueryVariables> =
  gql`
    query getHostListingPhotos($listingId: Int!) {
      poolPublic(id: $listingId) {
        id
        images {
          id
          url
          cover
          index
          playback_url
        }
      }
    }
  `;

const photoScore = gql`
  fragment PhotoScore on PhotoScore {
    id
    url
    scoreLabel
    scoreDescription
    scoreStatus
    state
  }
`;

/** A score goes with the photo of the same id, once both are texts. */
export const listingPhotoScores: TypedDocumentNode<
  GetHostListingPhotoScoresQuery,
  GetHostListingPhotoScoresQueryVariables
> = gql`
  query getHostListingPhotoScores($input: GetListingPhotoScoresInput!) {
    listingPhotoScores(input: $input) {
      ... on GetListingPhotoScoresResponse {
        photos {
          ...PhotoScore
        }
      }
      ... on ListingNotFoundError {
        message
      }
    }
  }
  ${photoScore}
`;

/** Listings whose photos show how it is done. */
export const exemplaryHostsForOnboarding: TypedDocumentNode<
  ExemplaryHostsForOnboardingQuery,
  ExemplaryHostsForOnboardingQueryVariables
> = gql`
  query exemplaryHostsForOnboarding {
    exemplaryHostsForOnboarding {
      ... on GetExemplaryHostsForOnboardingResponse {
        listings {
          title
          hostName
          coverPhoto
          avatar
          accentShots
          loungeAreas
          additionalSpaces
          amenities
        }
      }
    }
  }
`;

/** Stored photos only: the server refuses an order that names another. */
export const setImageOrder: TypedDocumentNode<SetImageOrderMutation, SetImageOrderMutationVariables> = gql`
  mutation setImageOrder($data: SetImageOrderDTO!) {
    setImageOrder(input: $data) {
      ... on SetImageOrderResponse {
        images {
          id
          listingId
          index
          isCover
        }
      }
      ... on ImageNotFoundError {
        message
      }
    }
  }
`;
