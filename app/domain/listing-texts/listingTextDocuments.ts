/*
 * Holds the documents that read a listing's stored texts, read what the assistant proposes, and
 * save the title and description. Stored texts come from poolPublic and proposals from
 * listingBranding, which may answer with ListingNotFoundError instead. A query that asks both
 * needs two variables, `$id` for the one and `$input` for the other.
 */
import type {
  GetListingSavedTitleAndDescriptionQuery,
  GetListingSavedTitleAndDescriptionQueryVariables,
  GetSavedTitleAndDescriptionQuery,
  GetSavedTitleAndDescriptionQueryVariables,
  SavePoolInfoMutation,
  SavePoolInfoMutationVariables,
  ServerListingBrandingQuery,
  ServerListingBrandingQueryVariables,
  ServerListingCoverImageQuery,
  ServerListingCoverImageQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** What the assistant has written for a listing, and whether it is still at it. */
export const serverListingBranding: TypedDocumentNode<
  ServerListingBrandingQuery,
  ServerListingBrandingQueryVariables
> = gql`
  query serverListingBranding($id: Int!, $input: GetListingBrandingInput!) {
    poolPublic(id: $id) {
      id
    }
    listingBranding(input: $input) {
      ... on GetListingBrandingResponse {
        state
        titles {
          value
        }
        descriptions {
          value
        }
      }
      ... on ListingNotFoundError {
        message
      }
    }
  }
`;

/**
 * The images come as a list with a `cover` mark on each. Nothing here narrows it down to the
 * cover, so the caller has to pick that one out.
 */
export const serverListingCoverImageQuery: TypedDocumentNode<
  ServerListingCoverImageQuery,
  ServerListingCoverImageQueryVariables
> = gql`
  query serverListingCoverImage($id: Int!) {
    poolPublic(id: $id) {
      id
      title
      description
      listingType {
        name
      }
      images {
        cover
        url
      }
    }
  }
`;

/**
 * Brings the stored texts and the proposed titles in one request. Proposed descriptions aren't
 * among them: those come with serverListingBranding, which in turn asks for no stored texts.
 */
export const getListingSavedTitleAndDescription: TypedDocumentNode<
  GetListingSavedTitleAndDescriptionQuery,
  GetListingSavedTitleAndDescriptionQueryVariables
> = gql`
  query getListingSavedTitleAndDescription($id: Int!, $input: GetListingBrandingInput!) {
    poolPublic(id: $id) {
      id
      title
      description
    }
    listingBranding(input: $input) {
      ... on GetListingBrandingResponse {
        titles {
          value
        }
        state
      }
      ... on ListingNotFoundError {
        message
      }
    }
  }
`;

/**
 * For the stored texts alone, without asking for the assistant's proposals.
 */
export const getSavedTitleAndDescription: TypedDocumentNode<
  GetSavedTitleAndDescriptionQuery,
  GetSavedTitleAndDescriptionQueryVariables
> = gql`
  query getSavedTitleAndDescription($id: Int!) {
    poolPublic(id: $id) {
      id
      title
      description
    }
  }
`;

/** Saved when the answer's status is "POOL_DATA_SAVED". A text that isn't sent stays as it is. */
export const savePoolInfo: TypedDocumentNode<SavePoolInfoMutation, SavePoolInfoMutationVariables> = gql`
  mutation savePoolInfo($data: savePoolInfoInput!) {
    savePoolInfo(data: $data) {
      status
      message
    }
  }
`;
