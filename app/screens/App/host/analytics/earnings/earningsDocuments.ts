/*
 * Two GraphQL queries about a host's earnings: one for a total with dated points, one for averages
 * per booking, hour and guest. Each takes a single $data input.
 */
import type {
  EarningsSummaryQuery,
  EarningsSummaryQueryVariables,
  InsightsQuery,
  InsightsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * Dates and values become the chart's points in readEarnings, and summary_value alone can still
 * say that there are earnings.
 */
export const insights: TypedDocumentNode<InsightsQuery, InsightsQueryVariables> = gql`
  query insights($data: EarningsInsightsInput!) {
    earningsInsights(data: $data) {
      summary_value
      data_points {
        value
        date
      }
    }
  }
`;

export const earningsSummary: TypedDocumentNode<EarningsSummaryQuery, EarningsSummaryQueryVariables> = gql`
  query earningsSummary($data: EarningsSummaryInput!) {
    earningsSummary(data: $data) {
      earnings_per_booking
      completed_bookings
      earnings_per_hour
      average_booking_duration_hours
      earnings_per_guest
      average_guest_count
    }
  }
`;
