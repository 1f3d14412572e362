/*
 * Holds the GraphQL operations that read, make and delete a listing's Instagram connection. Each
 * is typed with its generated result and variables, so callers are checked against both. The
 * listing's id is a required Int throughout, so an id held as a string has to be converted first.
 */
import type {
  ConnectInstagramAccountMutation,
  ConnectInstagramAccountMutationVariables,
  DeleteInstagramConnectionMutation,
  DeleteInstagramConnectionMutationVariables,
  GetInstagramConnectionStatusQuery,
  GetInstagramConnectionStatusQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingImageFragment } from '@/domain/listings/listingFragments';

/**
 * The query refers to the Image fragment by name, so the fragment's own text has to be appended
 * below it.
 */
export const getInstagramConnectionStatus: TypedDocumentNode<
  GetInstagramConnectionStatusQuery,
  GetInstagramConnectionStatusQueryVariables
> = gql`
  query getInstagramConnectionStatus($listingId: Int!) {
    myPool(id: $listingId) {
      id
      has_instagram_connection
      instagram_username
      images { ...Image }
    }
  }
  ${listingImageFragment}
`;

/**
 * The mutation has no fields to select, so its answer brings no new status; that has to be queried
 * afterwards.
 */
export const connectInstagramAccount: TypedDocumentNode<
  ConnectInstagramAccountMutation,
  ConnectInstagramAccountMutationVariables
> = gql`
  mutation connectInstagramAccount($listingId: Int!, $accessCode: String!, $redirectUri: String!) {
    connectInstagramAccount(listing_id: $listingId, access_code: $accessCode, redirect_uri: $redirectUri)
  }
`;

export const deleteInstagramConnection: TypedDocumentNode<
  DeleteInstagramConnectionMutation,
  DeleteInstagramConnectionMutationVariables
> = gql`
  mutation deleteInstagramConnection($listingId: Int!) {
    deleteInstagramConnection(listing_id: $listingId) {
      confirmation_code
      deleted_at
    }
  }
`;
