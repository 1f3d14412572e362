/*
 * Holds the GraphQL documents for managing a membership: four mutations that change it, and two
 * queries for its charges and its figures. The mutations go through useMembershipChange, which
 * checks the membership before sending and again after a broken request. They select the
 * LagunexPremium fragment, and a document that spreads it must also append premiumFragment, or the
 * server would meet a fragment it has no definition for.
 */
import type {
  BillingHistoryQuery,
  BillingHistoryQueryVariables,
  CancelPremiumFeesAndCreditsQuery,
  CancelPremiumFeesAndCreditsQueryVariables,
  CancelPremiumMutation,
  CancelPremiumMutationVariables,
  ChangePremiumPaymentMethodMutation,
  ChangePremiumPaymentMethodMutationVariables,
  PausePremiumMutation,
  PausePremiumMutationVariables,
  SwitchToNivloPassMutation,
  SwitchToNivloPassMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { premiumFragment } from '@/domain/memberships/membershipDocuments';

/**
 * The changed membership sits one level deeper here, under `premium`, than in the other mutations.
 * The reason is required, and leaveReasons holds the guest back until one is chosen; the message
 * may be left out.
 */
export const cancelPremium: TypedDocumentNode<CancelPremiumMutation, CancelPremiumMutationVariables> = gql`
  mutation cancelPremium($cancelPremiumId: Int!, $reason: String!, $reasonInputMessage: String) {
    cancelPremium(id: $cancelPremiumId, reason: $reason, reasonInputMessage: $reasonInputMessage) {
      premium { ...LagunexPremium }
    }
  }
  ${premiumFragment}
`;

/**
 * Takes no id, so callers pass empty variables.
 */
export const pausePremium: TypedDocumentNode<PausePremiumMutation, PausePremiumMutationVariables> = gql`
  mutation pausePremium {
    pausePremium { ...LagunexPremium }
  }
  ${premiumFragment}
`;

/**
 * nivloSwitch sends this with the doneType 'Premium', so an answer of another type doesn't pass
 * for a finished switch.
 */
export const switchToNivloPass: TypedDocumentNode<
  SwitchToNivloPassMutation,
  SwitchToNivloPassMutationVariables
> = gql`
  mutation switchToNivloPass {
    switchToNivloPass { ...LagunexPremium }
  }
  ${premiumFragment}
`;

/**
 * The answer may be a MutationResult in place of a membership, so its message is selected as well.
 */
export const changePremiumPaymentMethod: TypedDocumentNode<
  ChangePremiumPaymentMethodMutation,
  ChangePremiumPaymentMethodMutationVariables
> = gql`
  mutation changePremiumPaymentMethod(
    $changePremiumPaymentMethodId: Int!
    $input: ChangePremiumPaymentInput!
  ) {
    changePremiumPaymentMethod(id: $changePremiumPaymentMethodId, input: $input) {
      ...LagunexPremium
      ... on MutationResult { message succeeded }
    }
  }
  ${premiumFragment}
`;

/**
 * History tells the two answers apart by their type. In an entry, invoiceId serves as the row's
 * key, and the amounts are in hundredths.
 */
export const billingHistory: TypedDocumentNode<BillingHistoryQuery, BillingHistoryQueryVariables> = gql`
  query billingHistory($premiumId: Int!) {
    billingHistory(premiumId: $premiumId) {
      ... on BillingHistoryResult {
        entries {
          createdAt
          lineItems { amount currency premiumType label }
          status
          invoiceId
        }
      }
      ... on BillingHistoryError { message }
    }
  }
`;

/**
 * Two screens live on these figures. creditsLost and fees decide which warnings come before a
 * cancellation, and the totals feed the savings, which stay hidden while totalPremiumBookings is
 * 0.
 */
export const cancelPremiumFeesAndCredits: TypedDocumentNode<
  CancelPremiumFeesAndCreditsQuery,
  CancelPremiumFeesAndCreditsQueryVariables
> = gql`
  query cancelPremiumFeesAndCredits($cancelPremiumFeesAndCreditsId: Int!) {
    cancelPremiumFeesAndCredits(id: $cancelPremiumFeesAndCreditsId) {
      ... on CancelPremiumFeesAndCredits {
        creditsLost
        fees
        totalFeesSaved
        totalCreditsEarned
        totalPremiumBookings
      }
      ... on MutationResult { message succeeded }
    }
  }
`;
