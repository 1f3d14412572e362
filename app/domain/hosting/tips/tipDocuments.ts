/*
 * Holds the GraphQL queries behind the tips: one for each type of tip, and one for the price of
 * the listing they are about. Each is typed with its generated result and variables, so a hook
 * that takes the document knows both.
 */
import type {
  ListingDetailsForTipsAndPerformanceQuery,
  ListingDetailsForTipsAndPerformanceQueryVariables,
  MarketingTipsQuery,
  MarketingTipsQueryVariables,
  PerformanceTipsQuery,
  PerformanceTipsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingPriceFragment } from '@/domain/listings/listingFragments';

// An editor's save renews the first and the last, so their variables are only these.

export const performanceTips: TypedDocumentNode<PerformanceTipsQuery, PerformanceTipsQueryVariables> = gql`
  query performanceTips($data: PerformanceTipsInput!) {
    performanceTips(data: $data) {
      title
      description
      slug
      button
      images {
        medium
      }
    }
  }
`;

/**
 * Asks for the same fields as `performanceTips`, which lets `useTips` treat either answer as one
 * list.
 */
export const marketingTips: TypedDocumentNode<MarketingTipsQuery, MarketingTipsQueryVariables> = gql`
  query marketingTips($data: MarketingTipsInput!) {
    marketingTips(data: $data) {
      title
      description
      slug
      button
      images {
        medium
      }
    }
  }
`;

/**
 * The fragment's text is appended after the query, because `...ListingPrice` has to be defined in
 * the same document.
 */
export const listingDetailsForTipsAndPerformance: TypedDocumentNode<
  ListingDetailsForTipsAndPerformanceQuery,
  ListingDetailsForTipsAndPerformanceQueryVariables
> = gql`
  query listingDetailsForTipsAndPerformance($id: Int!) {
    myPool(id: $id) {
      id
      currentPoolPrice {
        ...ListingPrice
      }
    }
  }
  ${listingPriceFragment}
`;
