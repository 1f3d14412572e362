/*
 * Defines the typed mutation that switches stealth mode on or off for one listing.
 */
import type {
  SetListingStealthModeMutation,
  SetListingStealthModeMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * The reason fields are nullable, so a call may leave them out. Errors come back as result types,
 * not as a failed request: callers must check __typename or succeeded before treating the change
 * as made.
 */
export const setListingStealthModeMutation: TypedDocumentNode<
  SetListingStealthModeMutation,
  SetListingStealthModeMutationVariables
> = gql`
  mutation setListingStealthMode(
    $listingId: ID!
    $stealthMode: Boolean!
    $stealthReason: String
    $stealthReasonMessage: String
  ) {
    setListingStealthMode(
      listingId: $listingId
      stealthMode: $stealthMode
      stealthReason: $stealthReason
      stealthReasonMessage: $stealthReasonMessage
    ) {
      __typename
      ... on MutationResult {
        succeeded
      }
      ... on BaseError {
        message
      }
      ... on ListingNotFoundError {
        message
      }
      ... on ListingOwnershipError {
        message
      }
    }
  }
`;
