/*
 * Sends the analytics events about a host's reply, each with the same set of properties, taken
 * from the review, the listing and the signed-in user.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GuestReviewFragment } from '@/core/graphql/generated';
import { userStore } from '@/core/stores/userStore';
import type { ReviewedListing } from '@/domain/reviews/reviewQueries';

type ReplyEvent =
  | 'hostSubmittedReviewReply'
  | 'hostPressedDeleteReviewReply'
  | 'hostPressedCancelDeleteReviewReply'
  | 'hostDeletedReviewReply';

export type RepliedReview = { review: GuestReviewFragment; listing: ReviewedListing };

export function trackReply(event: ReplyEvent, { review, listing }: RepliedReview, reply: string) {
  // Without a client the optional call stops here, and the properties aren't even put together.
  SegmentService.client?.[event]({
    bookingId: Number(review.booking_id),
    guestId: Number(review.commentedBy?.id),
    hostId: Number(userStore.getState().user?.id),
    listingId: Number(listing.id),
    listingTitle: listing.title,
    reply,
  });
}
