/*
 * Defines the queries behind a host's tips: two that fetch tips, for performance and for
 * marketing, and one for the listing details that go with them. Both tip queries share one
 * fragment, so their tips have the same shape.
 */
import type {
  HostTipFragment,
  ListingDetailsForTipsAndPerformanceQuery,
  ListingDetailsForTipsAndPerformanceQueryVariables,
  MarketingTipsQuery,
  MarketingTipsQueryVariables,
  PerformanceTipsQuery,
  PerformanceTipsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingPriceFragment } from '@/domain/listings/listingFragments';

/**
 * `images` is renamed in the answer, so code that reads a tip finds `pictures`.
 */
const hostTipFragment: TypedDocumentNode<HostTipFragment> = gql`
  fragment HostTip on HostTip {
    title
    description
    slug
    button
    pictures: images {
      medium
    }
  }
`;

// An editor's save renews the first and the last, so their variables are only these.

export const performanceTips: TypedDocumentNode<PerformanceTipsQuery, PerformanceTipsQueryVariables> = gql`
  query performanceTips($data: PerformanceTipsInput!) {
    performanceTips(data: $data) {
      ...HostTip
    }
  }
  ${hostTipFragment}
`;

/**
 * Has the same shape of answer as `performanceTips`, but an input type of its own.
 */
export const marketingTips: TypedDocumentNode<MarketingTipsQuery, MarketingTipsQueryVariables> = gql`
  query marketingTips($data: MarketingTipsInput!) {
    marketingTips(data: $data) {
      ...HostTip
    }
  }
  ${hostTipFragment}
`;

/**
 * `$id` is an `Int!`, which is why `refreshHostListing` turns the listing's id into a number
 * first. A screen should ask with `{ id }` alone too, since an answer cached under other variables
 * is not the one that the refresh renews.
 */
export const listingDetailsForTipsAndPerformance: TypedDocumentNode<
  ListingDetailsForTipsAndPerformanceQuery,
  ListingDetailsForTipsAndPerformanceQueryVariables
> = gql`
  query listingDetailsForTipsAndPerformance($id: Int!) {
    myPool(id: $id) {
      id
      stealth_mode
      currentPoolPrice {
        ...ListingPrice
      }
    }
  }
  ${listingPriceFragment}
`;
