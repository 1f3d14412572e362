/*
 * Holds the GraphQL documents of the manage hub: a query for its content, the fragment for its
 * rows, and a mutation that records a key. The annotations tie each document to its generated
 * types, so a field added here is only visible to callers once those types have it too.
 */
import type {
  GetManageListingQuery,
  GetManageListingQueryVariables,
  ManageListingItemFragment,
  SetIdempotencyKeyMutation,
  SetIdempotencyKeyMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** A row of the manage hub. */
export type ManageItem = ManageListingItemFragment;

export const manageListingItemFragment: TypedDocumentNode<ManageListingItemFragment> = gql`
  fragment ManageListingItem on ManageItem {
    id
    category
    title
    description
    icon
    isComplete
    isNew
    isBeta
    searchTerms
    targetScreen
    idempotencyKey
    customUrl
  }
`;

export const getManageListing: TypedDocumentNode<GetManageListingQuery, GetManageListingQueryVariables> = gql`
  query getManageListing($input: ManageListingInput!) {
    manageListing(input: $input) {
      emptyTodosTabCopy
      manageList { ...ManageListingItem }
      percentageCompletion
      todos { ...ManageListingItem }
      copy { key value }
      categories { title category isComplete }
      notifications { id visual title description target auto autoIdempotencyKey }
    }
  }
  ${manageListingItemFragment}
`;

/** Records that the host has acted on something. */
export const setIdempotencyKeyMutation: TypedDocumentNode<
  SetIdempotencyKeyMutation,
  SetIdempotencyKeyMutationVariables
> = gql`
  mutation setIdempotencyKey($key: String!, $listingId: Int, $value: String) {
    setIdempotencyKey(key: $key, listingId: $listingId, value: $value) { success }
  }
`;
