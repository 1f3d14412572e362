/*
 * Defines the typed GraphQL documents for a guest's passes: two queries that read the purchase
 * history and a mutation that switches auto-renewal. Each pairs its query text with generated
 * result and variable types, so callers get checked inputs and answers.
 */
import type {
  GuestPassPurchaseHistoryQuery,
  GuestPassPurchaseHistoryQueryVariables,
  GuestPassPurchaseHistoryV2Query,
  GuestPassPurchaseHistoryV2QueryVariables,
  UpdateGuestPassAutoRenewMutation,
  UpdateGuestPassAutoRenewMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { guestPassFragment, guestPassWithRenewPassFragment } from '@/domain/passes/passFragments';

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
 * Purchases are picked only from a `GuestPassPurchaseHistory` answer; one of another type comes
 * without `purchases`, so check before reading them.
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
 * A refusal arrives as data, with a `message` in place of the pass, so a request that went through
 * may still have changed nothing.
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
