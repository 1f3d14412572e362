/*
 * Holds the two GraphQL queries behind search: one finds listings for a given input, the other
 * fetches collections and carousels. Both spread the same `SearchResult` fragment for their
 * listings, so a field added there reaches both. The result types are imported from generated code
 * and don't follow an edit of the query text by themselves.
 */
import type {
  DiscoveryQuery,
  DiscoveryQueryVariables,
  ListingsSearchQuery,
  ListingsSearchQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { searchResultFragment } from '@/domain/search-records/searchPoolFragments';
import { searchCategoriesFragment } from './categories/searchCategoriesFragment';

/**
 * Reads back a search that the server has put together, so that a collection or a carousel brings
 * its own input along. A field left out here is missing from both.
 */
const readySearchFragment = gql`
  fragment ReadySearch on DiscoverySearchInput {
    first
    page
    latitude
    longitude
    adults
    space_type_slug
    use_case_slug
    use_case_slugs
    children
    infants
    pets
    filters {
      filter_key
      values
    }
  }
`;

export const querySearch: TypedDocumentNode<ListingsSearchQuery, ListingsSearchQueryVariables> = gql`
  query listingsSearch($input: DynamicSearchInput!) {
    dynamicSearch(data: $input) {
      total
      all_in_pricing
      current_page
      last_page
      ...SearchCategories
      data {
        ...SearchResult
      }
      histogram_data {
        data_points {
          x_min
          x_max
          y
        }
        initial_x_max_selection
        initial_x_min_selection
        x_max
        x_min
        y_max
      }
    }
  }
  ${searchCategoriesFragment}
  ${searchResultFragment}
`;

/**
 * `ReadySearch` is spread twice but its definition is added once, because GraphQL wants each
 * fragment name to be unique within a document.
 */
export const queryDiscovery: TypedDocumentNode<DiscoveryQuery, DiscoveryQueryVariables> = gql`
  query discovery($input: DiscoveryInput!) {
    discovery(data: $input) {
      trending_collections {
        title
        description
        hero_image_url
        search_input {
          ...ReadySearch
        }
      }
      carousels {
        title
        subtitle
        search_input {
          ...ReadySearch
        }
        pools {
          ...SearchResult
        }
      }
    }
  }
  ${readySearchFragment}
  ${searchResultFragment}
`;
