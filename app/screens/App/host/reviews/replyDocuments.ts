/*
 * Holds the two mutations that write and remove a host's public answer to a review. Both ask for
 * the same two fields, so a caller can read either outcome alike.
 */
import type {
  RemoveListingReviewHostResponseMutation,
  RemoveListingReviewHostResponseMutationVariables,
  RespondToListingReviewMutation,
  RespondToListingReviewMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const respondToListingReviewMutation: TypedDocumentNode<
  RespondToListingReviewMutation,
  RespondToListingReviewMutationVariables
> = gql`
  mutation respondToListingReview($data: RespondToListingReviewInput!) {
    respondToListingReview(data: $data) { message succeeded }
  }
`;

/**
 * The answer carries no review, so the cached host_response doesn't change by itself: the caller
 * has to update it.
 */
export const removeListingReviewHostResponseMutation: TypedDocumentNode<
  RemoveListingReviewHostResponseMutation,
  RemoveListingReviewHostResponseMutationVariables
> = gql`
  mutation removeListingReviewHostResponse($data: RemoveListingReviewHostResponseInput!) {
    removeListingReviewHostResponse(data: $data) { message succeeded }
  }
`;
