/*
 * Holds the three mutations that begin, renew or upgrade a membership. Each takes one required
 * `PremiumInput` and selects the same answer: the fields of `LagunexPremium`, or a message from
 * one of two error types. A refusal of those types therefore arrives as data, so a caller must
 * check which type it got before it reads a membership.
 */
import type {
  RenewPremiumMutation,
  RenewPremiumMutationVariables,
  StartPremiumMutation,
  StartPremiumMutationVariables,
  UpgradeToPremiumMutation,
  UpgradeToPremiumMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { premiumFragment } from '@/domain/memberships/membershipDocuments';

/**
 * `premiumFragment` is added after the operation because a GraphQL document must define each
 * fragment that it spreads.
 */
export const startPremium: TypedDocumentNode<StartPremiumMutation, StartPremiumMutationVariables> = gql`
  mutation startPremium($input: PremiumInput!) {
    startPremium(input: $input) {
      ...LagunexPremium
      ... on BaseError {
        message
      }
      ... on PurchasePremiumError {
        message
      }
    }
  }
  ${premiumFragment}
`;

export const renewPremium: TypedDocumentNode<RenewPremiumMutation, RenewPremiumMutationVariables> = gql`
  mutation renewPremium($input: PremiumInput!) {
    renewPremium(input: $input) {
      ...LagunexPremium
      ... on BaseError {
        message
      }
      ... on PurchasePremiumError {
        message
      }
    }
  }
  ${premiumFragment}
`;

export const upgradeToPremium: TypedDocumentNode<
  UpgradeToPremiumMutation,
  UpgradeToPremiumMutationVariables
> = gql`
  mutation upgradeToPremium($input: PremiumInput!) {
    upgradeToPremium(input: $input) {
      ...LagunexPremium
      ... on BaseError {
        message
      }
      ... on PurchasePremiumError {
        message
      }
    }
  }
  ${premiumFragment}
`;
