/*
 * Holds the GraphQL queries and mutations for a guest's passes: listing them, reading one,
 * pricing, buying, cancelling and changing the payment method. Each document is typed with its
 * generated result and variables, so callers get checked answers. Several fields answer with a
 * union in which a refusal is an ordinary member with a message, so a caller has to tell the
 * members apart before reading the data, as fetchChargeInfo does by __typename.
 */
import type {
  CancelPassMutation,
  CancelPassMutationVariables,
  GuestDisplayLineItemsForPassQuery,
  GuestDisplayLineItemsForPassQueryVariables,
  GuestPassChargeInfoV2Query,
  GuestPassChargeInfoV2QueryVariables,
  GuestPassesOldQuery,
  GuestPassesOldQueryVariables,
  GuestPassesQuery,
  GuestPassesQueryVariables,
  GuestPassToManageQuery,
  GuestPassToManageQueryVariables,
  GuestPassV2UpdatePaymentMutation,
  GuestPassV2UpdatePaymentMutationVariables,
  PurchaseFullPassMutation,
  PurchaseFullPassMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { guestPassFragment, guestPassWithRenewPassFragment } from './passFragments';

/** The price of buying a pass, as the server words it. */
export type PassLineItems = Extract<
  GuestDisplayLineItemsForPassQuery['guestDisplayLineItemsForPass'],
  { __typename: 'GuestDisplayLineItemsForPassOutput' }
>;

/**
 * A document that spreads a fragment must also include its definition at the end, or the server
 * rejects the query.
 */
export const guestPassesQuery: TypedDocumentNode<GuestPassesQuery, GuestPassesQueryVariables> = gql`
  query guestPasses($activeOrExpired: ActiveOrExpired!) {
    guestPassesV2(activeOrExpired: $activeOrExpired) { ...GuestPass }
  }
  ${guestPassFragment}
`;

/** The same by the older field: `ManagePassesScreen` asks it, and the cards in the favorites tab the other. */
export const guestPassesOldQuery: TypedDocumentNode<GuestPassesOldQuery, GuestPassesOldQueryVariables> = gql`
  query guestPassesOld($activeOrExpired: ActiveOrExpired!) {
    guestPasses(activeOrExpired: $activeOrExpired) { ...GuestPass }
  }
  ${guestPassFragment}
`;

/** A pass as it stands now, with what a renewal would buy. */
export const guestPassToManage: TypedDocumentNode<GuestPassToManageQuery, GuestPassToManageQueryVariables> =
  gql`
  query guestPassToManage($guestPassId: Int!) {
    guestPass(guestPassId: $guestPassId) { ...GuestPassWithRenewPass }
  }
  ${guestPassWithRenewPassFragment}
`;

/**
 * PassLineItems is the successful member of this answer. PassNotFound has to be ruled out before
 * the result is used as one.
 */
export const passLineItems: TypedDocumentNode<
  GuestDisplayLineItemsForPassQuery,
  GuestDisplayLineItemsForPassQueryVariables
> = gql`
  query guestDisplayLineItemsForPass($passId: ID!, $useCredits: Boolean!) {
    guestDisplayLineItemsForPass(passId: $passId, useCredits: $useCredits) {
      ... on GuestDisplayLineItemsForPassOutput {
        totalDisplayPrice
        totalPrice { amount currencyCode }
        guestFee
        hostFee
        displaySections {
          lines { title amount subtitle is_discount is_total is_subtotal }
        }
      }
      ... on PassNotFound { message }
    }
  }
`;

/**
 * Success returns the bought pass with the same fields as the lists above, so it can be shown
 * without asking again.
 */
export const purchaseFullPassMutation: TypedDocumentNode<
  PurchaseFullPassMutation,
  PurchaseFullPassMutationVariables
> = gql`
  mutation purchaseFullPass($input: PurchasePassInput!) {
    purchaseFullPass(input: $input) {
      ... on GuestPass { ...GuestPass }
      ... on PurchasePassError { message }
    }
  }
  ${guestPassFragment}
`;

/**
 * The amounts hold for the moment of asking, and fetchChargeInfo therefore reads them with
 * "no-cache". Fields added here reach its callers, while the error member becomes undefined there
 * and its message is lost.
 */
export const guestPassChargeInfoV2Query: TypedDocumentNode<
  GuestPassChargeInfoV2Query,
  GuestPassChargeInfoV2QueryVariables
> = gql`
  query guestPassChargeInfoV2($input: GuestPassChargeInfoInput!) {
    guestPassChargeInfoV2(input: $input) {
      ... on GuestPassChargeInfo {
        activationChargeAmount
        activationChargeDate
        cancelCharges
        cancelEligible
        cancelHoursForfeited
      }
      ... on GuestPassChargeInfoError { message }
    }
  }
`;

/**
 * Says only whether it succeeded and nothing of the pass's new state, which has to be read again,
 * for example with guestPassToManage. Getting a MutationResult is not enough: its succeeded field
 * has to be checked too.
 */
export const cancelPassMutation: TypedDocumentNode<CancelPassMutation, CancelPassMutationVariables> = gql`
  mutation cancelPass($input: CancelPassInput!) {
    cancelPass(input: $input) {
      ... on MutationResult { succeeded }
      ... on CancelPassError { message }
    }
  }
`;

/** Answers with no more than the id: ask for the guest's passes again. */
export const guestPassV2UpdatePaymentMutation: TypedDocumentNode<
  GuestPassV2UpdatePaymentMutation,
  GuestPassV2UpdatePaymentMutationVariables
> = gql`
  mutation guestPassV2UpdatePayment($input: UpdateGuestPassV2PaymentInput!) {
    guestPassV2UpdatePayment(input: $input) {
      ... on GuestPass { id }
      ... on BaseError { message }
      ... on UpdateGuestPassV2PaymentError { message }
    }
  }
`;
