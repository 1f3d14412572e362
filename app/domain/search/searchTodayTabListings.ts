/*
 * Asks the same `dynamicSearch` field as the full search, but for the smaller `ListingCard`
 * fragment plus badges, and without totals, pages or a histogram.
 */
import type {
  ListingCardFragment,
  SearchTodayTabListingsQuery,
  SearchTodayTabListingsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { searchCategoriesFragment } from '@/domain/search/categories/searchCategoriesFragment';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { listingCardFragment } from '@/domain/search-records/searchPoolFragments';

/** A listing as Home's rows know it. */
export type TodayListing = ListingCardFragment & Pick<SearchPool, 'badges'>;

/**
 * `badges` is selected beside the fragment because `ListingCard` alone doesn't promise it to
 * `TodayListing`. Whoever changes one of the two should change the other.
 */
export const searchTodayTabListings: TypedDocumentNode<
  SearchTodayTabListingsQuery,
  SearchTodayTabListingsQueryVariables
> = gql`
  query searchTodayTabListings($input: DynamicSearchInput!) {
    dynamicSearch(data: $input) {
      all_in_pricing
      ...SearchCategories
      data {
        ...ListingCard
        badges
      }
    }
  }
  ${searchCategoriesFragment}
  ${listingCardFragment}
`;
