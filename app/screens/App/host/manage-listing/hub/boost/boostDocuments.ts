/*
 * Holds the query that reads a listing's boost with its prerequisites, and the mutation that turns
 * the boost on.
 */
import type {
  SearchBoostQuery,
  SearchBoostQueryVariables,
  UseBoostMutation,
  UseBoostMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export type BoostStatusInfo = SearchBoostQuery['searchBoost'];

export const searchBoostQuery: TypedDocumentNode<SearchBoostQuery, SearchBoostQueryVariables> = gql`
  query searchBoost($listingId: Int!) {
    searchBoost(listing_id: $listingId) {
      status
      preReqs {
        userFacingDescription
        items { name description completed }
      }
      usedAt
    }
  }
`;

/**
 * Answers with no usedAt or prerequisites, so whoever sends it must ask the query again to see
 * those change.
 */
export const boostMutation: TypedDocumentNode<UseBoostMutation, UseBoostMutationVariables> = gql`
  mutation useBoost($listingId: Int!) {
    useSearchBoost(listing_id: $listingId) { status success }
  }
`;
