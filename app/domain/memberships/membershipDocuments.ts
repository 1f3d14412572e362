/*
 * Defines the GraphQL documents that read a user's membership and what the passes cost. The three
 * membership lookups spread one shared fragment, so code that reads a membership works with the
 * answer of each. They also select `message` and `succeeded` from a `MutationResult`, the other
 * kind of answer that they provide for. The types of the answers and variables come from the
 * generated module, so a change to a query has to be matched there.
 */
import type {
  GetNivloByUserIdQuery,
  GetNivloByUserIdQueryVariables,
  GetPassByUserIdQuery,
  GetPassByUserIdQueryVariables,
  GetPassCostsQuery,
  GetPassCostsQueryVariables,
  GetPremiumByUserIdQuery,
  GetPremiumByUserIdQueryVariables,
  LagunexPremiumFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export type Premium = LagunexPremiumFragment;

/**
 * Has to be interpolated into each document that spreads it, since a spread of an undefined
 * fragment makes a GraphQL document invalid. A field added here is fetched by all three lookups.
 */
export const premiumFragment: TypedDocumentNode<Premium> = gql`
  fragment LagunexPremium on Premium {
    autoRenewState
    endDatetimeUtc
    id
    paymentSourceId
    price {
      amount
      currencyCode
    }
    startDatetimeUtc
    status
    type
    userId
    pausedAt
  }
`;

/** The monthly membership. In all three lookups, any answer but a `Premium` means that there is none. */
export const getPremiumByUserId: TypedDocumentNode<
  GetPremiumByUserIdQuery,
  GetPremiumByUserIdQueryVariables
> = gql`
  query getPremiumByUserId($userId: Int!) {
    premiumByUserId(userId: $userId) {
      ...LagunexPremium
      ... on MutationResult {
        message
        succeeded
      }
    }
  }
  ${premiumFragment}
`;

export const getNivloByUserId: TypedDocumentNode<GetNivloByUserIdQuery, GetNivloByUserIdQueryVariables> = gql`
  query getNivloByUserId($userId: Int!) {
    nivloByUserId(userId: $userId) {
      ...LagunexPremium
      ... on MutationResult {
        message
        succeeded
      }
    }
  }
  ${premiumFragment}
`;

/** The most recent membership of any type. */
export const getPassByUserId: TypedDocumentNode<GetPassByUserIdQuery, GetPassByUserIdQueryVariables> = gql`
  query getPassByUserId($userId: Int!) {
    passByUserId(userId: $userId) {
      ...LagunexPremium
      ... on MutationResult {
        message
        succeeded
      }
    }
  }
  ${premiumFragment}
`;

/**
 * Costs are selected from a `PassCostsResult` alone, so any other answer brings neither `premium`
 * nor `nivlo`.
 */
export const getPassCosts: TypedDocumentNode<GetPassCostsQuery, GetPassCostsQueryVariables> = gql`
  query getPassCosts($userId: Int!) {
    getPassCosts(userId: $userId) {
      ... on PassCostsResult {
        premium {
          discount
          total
          nonDiscounted
        }
        nivlo {
          discount
          total
          nonDiscounted
        }
      }
    }
  }
`;
