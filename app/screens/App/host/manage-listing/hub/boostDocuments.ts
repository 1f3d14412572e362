/*
 * Holds the query for a listing's boost, the type of its answer and the strings for its status.
 */
import type { SearchBoostQuery, SearchBoostQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * Taken from the generated query type, so it follows the fields that are selected below.
 */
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

export const BoostStatusEnum = {
  NotAvailable: 'not_available',
  Available: 'available',
  InUse: 'in_use',
  Used: 'used',
} as const;
