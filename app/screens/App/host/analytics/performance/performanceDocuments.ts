/*
 * Holds the two queries for a listing's performance, one for the overall rating and one for the
 * single scores, each typed with its result and variables.
 */
import type {
  PerformanceOverallScoreQuery,
  PerformanceOverallScoreQueryVariables,
  PerformanceScoresQuery,
  PerformanceScoresQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const performanceOverallScore: TypedDocumentNode<
  PerformanceOverallScoreQuery,
  PerformanceOverallScoreQueryVariables
> = gql`
  query performanceOverallScore($data: PerformanceOverviewInput!) {
    performanceOverview(data: $data) {
      overall_score
      overall_score_rating
    }
  }
`;

/**
 * A score has a value and a rating as separate fields, so a rating can come with a null value. The
 * compiler does not check the query text against the generated types, so a field changed here has
 * to change there as well.
 */
export const getPerformanceScores: TypedDocumentNode<
  PerformanceScoresQuery,
  PerformanceScoresQueryVariables
> = gql`
  query performanceScores($data: PerformanceScoresInput!) {
    performanceScores(data: $data) {
      median_response_time_hours
      median_response_time_rating
      cancellation_rate_percentage
      cancellation_rate_rating
      success_rate_percentage
      success_rate_rating
      availability_score
      availability_score_rating
      photo_score
      photo_score_rating
      average_price
      average_price_rating
    }
  }
`;
