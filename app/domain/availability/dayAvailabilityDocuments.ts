import type {
  DailyBookingAvailabilityDetailQuery,
  DailyBookingAvailabilityDetailQueryVariables,
  DailyListingAvailabilityDetailQuery,
  DailyListingAvailabilityDetailQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** The free half hours of a listing's day. Its `offset` is `getListingTzOffsetOn` that day. */
export const dayListingAvailabilityDetail: TypedDocumentNode<
  DailyListingAvailabilityDetailQuery,
  DailyListingAvailabilityDetailQueryVariables
> = gql`
  query dailyListingAvailabilityDetail($input: GetDailyListingAvailabilityInput!) {
    dailyListingAvailabilityDetail(input: $input) {
      ... on GetDailyListingAvailabilityDetailResponse { timeSlots { start end } }
    }
  }
`;

/** The half hours into which a booking could move or extend. */
export const dayBookingAvailabilityDetail: TypedDocumentNode<
  DailyBookingAvailabilityDetailQuery,
  DailyBookingAvailabilityDetailQueryVariables
> = gql`
  query dailyBookingAvailabilityDetail($input: GetDailyBookingAvailabilityInput!) {
    dailyBookingAvailabilityDetail(input: $input) {
      ... on GetDailyListingAvailabilityDetailResponse { timeSlots { start end } }
    }
  }
`;
