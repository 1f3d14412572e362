import type { SkipBookingReviewMutation, SkipBookingReviewMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** Sent by whoever leaves a stay without a review: its guest or its host. */
export const skipReview: TypedDocumentNode<SkipBookingReviewMutation, SkipBookingReviewMutationVariables> =
  gql`
  mutation skipBookingReview($data: SkipBookingReviewInput!) {
    skipBookingReview(data: $data) { status message }
  }
`;
