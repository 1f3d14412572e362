import type { PerformanceOverviewQuery, PerformanceOverviewQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** How a listing has done in a period. */
export const PERFORMANCE_OVERVIEW_QUERY: TypedDocumentNode<
  PerformanceOverviewQuery,
  PerformanceOverviewQueryVariables
> = gql`
  query performanceOverview($data: PerformanceOverviewInput!) {
    performanceOverview(data: $data) {
      views
      bookingCount: bookings
      earnings
      repeat_guests
      unique_guests
    }
  }
`;
