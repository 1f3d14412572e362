import type { SkipBookingReviewMutation, SkipBookingReviewMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { ownErrors } from '@/core/graphql/ownErrors';

/** Sent by whoever leaves a stay without a review: its guest or its host. */
export const skipReview: TypedDocumentNode<SkipBookingReviewMutation, SkipBookingReviewMutationVariables> =
  gql`
  mutation skipBookingReview($data: SkipBookingReviewInput!) {
    skipBookingReview(data: $data) { status message }
  }
`;

/** Whoever leaves is not kept waiting. If the answer was lost, the server only asks once more. */
export const skipOptions = { ...ownErrors, context: { ...ownErrors.context, timeoutMs: 6000 } } as const;
