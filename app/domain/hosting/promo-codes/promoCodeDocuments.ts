/*
 * Holds the GraphQL documents that read a listing's promo codes, create one, and feature a code or
 * stop featuring it. Reading and creating share one fragment, so a new code has the same fields as
 * a listed one. The mutations also select the message of a `BaseError`, so a refusal can arrive as
 * data and callers have to tell the two answers apart.
 */
import type {
  ActivateFeaturedPromoCodeMutation,
  ActivateFeaturedPromoCodeMutationVariables,
  CreateListingPromocodeMutation,
  CreateListingPromocodeMutationVariables,
  DeactivateFeaturedPromoCodeMutation,
  DeactivateFeaturedPromoCodeMutationVariables,
  ListingPromocodeFragment,
  ListingPromocodesQuery,
  ListingPromocodesQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** A host's promo code for one listing. */
export type ListingPromocode = ListingPromocodeFragment;

/**
 * The server's field is `isFeaturedPromo`, but the alias makes results carry it as
 * `canBeFeatured`. A field added here reaches both the query and the create mutation, and the
 * generated types have to follow.
 */
export const listingPromocodeFragment: TypedDocumentNode<ListingPromocodeFragment> = gql`
  fragment ListingPromocode on Promocode {
    id
    name
    discountPercent
    expirationDate
    maxRedemptions
    redemptionCount
    isValid
    isExpired
    maxRedemptionsReached
    canBeFeatured: isFeaturedPromo
    redemptionRuleLimit
  }
`;

/**
 * Any other kind of answer comes without `promocodes`, which is why `useLoadPromoCodes` checks
 * `__typename` first. The fragment is appended because a document must define what it spreads.
 */
export const listingPromoCodesQuery: TypedDocumentNode<
  ListingPromocodesQuery,
  ListingPromocodesQueryVariables
> = gql`
  query listingPromocodes($input: GetListingPromocodesInput!) {
    hostListingPromocodes(input: $input) {
      ... on GetListingPromocodesResponse {
        promocodes {
          ...ListingPromocode
        }
      }
    }
  }
  ${listingPromocodeFragment}
`;

/**
 * Returns the whole code, so it can be shown without another read. A new object does not join an
 * already cached list by itself.
 */
export const createListingPromocodeMutation: TypedDocumentNode<
  CreateListingPromocodeMutation,
  CreateListingPromocodeMutationVariables
> = gql`
  mutation createListingPromocode($input: CreateListingPromocodeInput!) {
    createListingPromocode(input: $input) {
      ... on CreateListingPromocodeResponse {
        result {
          ...ListingPromocode
        }
      }
      ... on BaseError {
        message
      }
    }
  }
  ${listingPromocodeFragment}
`;

/**
 * Answers with `succeeded` alone, so the result brings no changed fields of the code with it.
 */
export const activateFeaturedPromoCode: TypedDocumentNode<
  ActivateFeaturedPromoCodeMutation,
  ActivateFeaturedPromoCodeMutationVariables
> = gql`
  mutation activateFeaturedPromoCode($input: ActivateFeaturedPromoCodeInput!) {
    activateFeaturedPromoCode(input: $input) {
      ... on ActivateFeaturedPromoCodeResponse {
        result {
          succeeded
        }
      }
      ... on BaseError {
        message
      }
    }
  }
`;

/** Takes a code off its listing and out of the deals. Guests can still type it. */
export const deactivateFeaturedPromoCode: TypedDocumentNode<
  DeactivateFeaturedPromoCodeMutation,
  DeactivateFeaturedPromoCodeMutationVariables
> = gql`
  mutation deactivateFeaturedPromoCode($input: DeactivateFeaturedPromoCodeInput!) {
    deactivateFeaturedPromoCode(input: $input) {
      ... on DeactivateFeaturedPromoCodeResponse {
        result {
          succeeded
        }
      }
      ... on BaseError {
        message
      }
    }
  }
`;
