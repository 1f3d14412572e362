/*
 * Reports a review as two events, the stars on their scale of 1 to 5 and the words, both with the
 * same ids.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ReviewDraft } from '@/domain/reviews/form/ReviewFields';

export function trackReview(ids: { bookingId: number; listingId: number }, { rating, comment }: ReviewDraft) {
  // Without a client, nothing is sent and nothing throws.
  SegmentService.client?.userSubmittedRatingValue({
    ...ids,
    ratingValueMaximum: 5,
    ratingValueMinimum: 1,
    ratingValueSubmitted: rating,
  });
  SegmentService.client?.userSubmittedWrittenReviewText({ ...ids, blurb: comment });
}
