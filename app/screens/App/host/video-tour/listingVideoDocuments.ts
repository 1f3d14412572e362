/*
 * Holds the typed GraphQL documents that read and remove a listing's video.
 */
import type {
  GetListingVideoQuery,
  GetListingVideoQueryVariables,
  RemoveListingVideoMutation,
  RemoveListingVideoMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * `$id` is the listing's id, not the video's. `isReady` comes with the addresses, so one answer
 * tells both what to play and whether it can be played.
 */
export const getListingVideo: TypedDocumentNode<GetListingVideoQuery, GetListingVideoQueryVariables> = gql`
  query getListingVideo($id: ID!) {
    listingVideo(listingId: $id) {
      id
      playbackUrl
      thumbnailUrl
      isReady
    }
  }
`;

/**
 * Also takes the listing's id. The answer carries no video fields, so it can't refresh a video
 * that was read earlier.
 */
export const removeListingVideo: TypedDocumentNode<
  RemoveListingVideoMutation,
  RemoveListingVideoMutationVariables
> = gql`
  mutation removeListingVideo($id: ID!) {
    removeListingVideo(listingId: $id) {
      succeeded
    }
  }
`;
