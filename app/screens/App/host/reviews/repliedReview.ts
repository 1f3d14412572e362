/*
 * Holds what writing and deleting a reply have in common: the pair of review and listing, the
 * analytics event, and the update of the cached review. Both functions are told the reply by the
 * caller and ask the server nothing.
 */
import { toSqlTime } from '@/components/utils/time/serverTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { GuestReviewFragment } from '@/core/graphql/generated';
import { userStore } from '@/core/stores/userStore';
import type { ReviewedListing } from '@/domain/reviews/reviewQueries';

export type RepliedReview = { review: GuestReviewFragment; listing: ReviewedListing };

type ReplyEvent =
  | 'hostSubmittedReviewReply'
  | 'hostPressedDeleteReviewReply'
  | 'hostPressedCancelDeleteReviewReply'
  | 'hostDeletedReviewReply';

export function trackReply(event: ReplyEvent, { review, listing }: RepliedReview, reply: string) {
  SegmentService.client?.[event]({
    bookingId: Number(review.booking_id),
    guestId: Number(review.commentedBy?.id),
    hostId: Number(userStore.getState().user?.id),
    listingId: Number(listing.id),
    listingTitle: listing.title,
    reply,
  });
}

/** Has every open list show the review with this answer, or with none. */
export function keepReply({ cache }: GraphQLClient, review: GuestReviewFragment, reply: string | null) {
  // A null reply makes the time null as well, so the two fields are cleared together. Otherwise
  // the time is the device's own, taken now.
  const repliedAt = reply && toSqlTime(Date.now());
  cache.modify({
    id: cache.identify(review),
    fields: { host_response: () => reply, host_responded_at: () => repliedAt },
  });
}
