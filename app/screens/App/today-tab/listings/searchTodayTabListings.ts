/*
 * Asks dynamicSearch for listings and ties the query to its generated types, so that a caller gets
 * typed variables and results. The row type leaves out seven keys of SearchPool, none of which the
 * query selects: a row that comes to need one must have it selected here as well as taken off that
 * list.
 */
import type {
  SearchTodayTabListingsQuery,
  SearchTodayTabListingsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import type { SearchPool } from '@/domain/search/SearchPool';
import { searchCategoriesFragment } from '@/domain/search/searchCategoriesFragment';

/** A listing as Home's rows know it. */
export type TodayListing = Omit<
  SearchPool,
  'listing_type' | 'city' | 'state' | 'latitude_rounded' | 'longitude_rounded' | 'is_new' | 'is_quality'
>;

/**
 * SearchCategories is spread beside data, not in it. Its definition is put in after the query,
 * since a GraphQL document must define each fragment it spreads.
 */
export const searchTodayTabListings: TypedDocumentNode<
  SearchTodayTabListingsQuery,
  SearchTodayTabListingsQueryVariables
> = gql`
  query searchTodayTabListings($input: DynamicSearchInput!) {
    dynamicSearch(data: $input) {
      ...SearchCategories
      data {
        id
        default_instant_booking
        distance
        pricing {
          featured_promo_code_percent
          grand_opening_discount_percent
          pricing_scheme
          price
          discounted_price
        }
        image_urls
        cover_image_url
        video_thumbnail_url
        video_playback_url
        rating
        review_count
        next_available_day
        max_guests
        title
        country_code
        badges
      }
    }
  }
  ${searchCategoriesFragment}
`;
