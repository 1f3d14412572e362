import type {
  GetListingBookabilityScoreQuery,
  GetListingBookabilityScoreQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** How easily a listing is found and booked, and what would help. */
export const GET_LISTING_BOOKABILITY_SCORE: TypedDocumentNode<
  GetListingBookabilityScoreQuery,
  GetListingBookabilityScoreQueryVariables
> = gql`
  query GetListingBookabilityScore($listingId: ID!) {
    listingBookabilityScore(input: { listingId: $listingId }) {
      listingId
      date
      bookabilityScore
      bookabilityScoreStatus
      bookabilityScoreLabel
      categories {
        category
        categoryLabel
        score
        statusCode
        statusLabel
        categoryScoreDescription
        emptyTodosTabCopy
        highestImpactOnSearch
        icon
        todos {
          icon
          title
          content
          potentialPoints
          highImpact
          cta { label targetScreen customUrl }
        }
      }
      momentum { pointsDelta categoryDelta message category comparisonWindowDays }
    }
  }
`;
