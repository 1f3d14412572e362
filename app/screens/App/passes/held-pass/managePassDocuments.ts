/*
 * GraphQL documents for reading and changing passes, each typed with its generated result and
 * variables, so a caller gets both types from the document alone. A fragment that is spread by
 * name in a query has to be appended to the same template, because a server rejects a document
 * with an undefined fragment. useRenewPass sends listingOfPass and hands the resulting poolPublic
 * on to the checkout as its listing.
 */
import type {
  GuestPassPurchaseHistoryQuery,
  GuestPassPurchaseHistoryQueryVariables,
  GuestPassPurchaseHistoryV2Query,
  GuestPassPurchaseHistoryV2QueryVariables,
  ListingOfPassQuery,
  ListingOfPassQueryVariables,
  UpdateGuestPassAutoRenewMutation,
  UpdateGuestPassAutoRenewMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingImageFragment, premiumAmenitiesFragment } from '@/domain/listings/listingFragments';
import { guestPassFragment, guestPassWithRenewPassFragment } from '@/domain/passes/passFragments';

/** What the checkout of a pass shows and reports of the listing. */
export const listingOfPass: TypedDocumentNode<ListingOfPassQuery, ListingOfPassQueryVariables> = gql`
  query listingOfPass($id: Int!) {
    poolPublic(id: $id) {
      id
      title
      city
      state
      country_code
      max_guests
      rating
      reviewsCount
      listingType { id name }
      images { ...Image }
      user { id firstname country_code }
      enabled_premium_amenities { ...PremiumAmenities }
    }
  }
  ${listingImageFragment}
  ${premiumAmenitiesFragment}
`;

/**
 * Answers with passes in the shared GuestPass shape, where the V2 query below answers with single
 * charges.
 */
export const guestPassPurchaseHistory: TypedDocumentNode<
  GuestPassPurchaseHistoryQuery,
  GuestPassPurchaseHistoryQueryVariables
> = gql`
  query guestPassPurchaseHistory($input: GetGuestPassPurchaseHistoryInput!) {
    guestPassPurchaseHistory(input: $input) { ...GuestPass }
  }
  ${guestPassFragment}
`;

/**
 * The purchases sit in an inline fragment, so an answer of another type carries none, and a reader
 * has to allow for that.
 */
export const guestPassPurchaseHistoryV2: TypedDocumentNode<
  GuestPassPurchaseHistoryV2Query,
  GuestPassPurchaseHistoryV2QueryVariables
> = gql`
  query guestPassPurchaseHistoryV2($input: GetGuestPassPurchaseHistoryInput!) {
    guestPassPurchaseHistoryV2(input: $input) {
      ... on GuestPassPurchaseHistory {
        purchases {
          activationCharge { amount date }
          upsoldCharge { amount bookingId date }
        }
      }
    }
  }
`;

/**
 * A refusal arrives as data with a message, not as a failed request, so a caller has to look at
 * which of the two types came back.
 */
export const updateGuestPassAutoRenewMutation: TypedDocumentNode<
  UpdateGuestPassAutoRenewMutation,
  UpdateGuestPassAutoRenewMutationVariables
> = gql`
  ${guestPassWithRenewPassFragment}
  mutation updateGuestPassAutoRenew($input: UpdateGuestPassAutoRenewInput!) {
    updateGuestPassAutoRenew(input: $input) {
      ... on GuestPass { ...GuestPassWithRenewPass }
      ... on UpdateGuestPassAutoRenewError { message }
    }
  }
`;
