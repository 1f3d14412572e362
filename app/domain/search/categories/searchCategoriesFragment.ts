import { gql } from '@/core/graphql/gql';

/** What a search found in each category, as the category store keeps it. */
export const searchCategoriesFragment = gql`
  fragment SearchCategories on DynamicSearchResult {
    space_types {
      space_type {
        id
        slug
        name
        description
        icon
        color
        listing_type
        waitlist_listing_type
      }
      listing_count
    }
    use_cases {
      use_case {
        id
        slug
        name
        description
        waitlistable
      }
      listing_count
    }
  }
`;
