/*
 * Opens the screen for answering a review and hands it the review and its listing. In the host's
 * analytics it first records the press, in the listing's page it only navigates.
 */
import { HostPerfPressedLeaveReplyEnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GuestReviewFragment } from '@/core/graphql/generated';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useUserStore } from '@/core/stores/userStore';
import type { ReviewedListing, ReviewsMode } from './reviewQueries';

/** Leads the host to where a public answer is written, or taken back. */
export function replyToReview(review: GuestReviewFragment, listing: ReviewedListing, mode: ReviewsMode) {
  if (mode === 'host-analytics') {
    // Without an analytics client the event is dropped and the navigation still follows. The ids
    // are turned into numbers for the event alone; the screen gets the review unchanged.
    SegmentService.client?.hostPerfPressedLeaveReply({
      bookingId: Number(review.booking_id),
      enteredFrom: HostPerfPressedLeaveReplyEnteredFrom.Performance,
      guestId: Number(review.commentedBy?.id),
      hostId: Number(useUserStore.getState().user?.id),
      listingId: Number(listing.id),
      listingTitle: listing.title,
    });
  }
  RootNavigation.navigate('RespondToReview', { review, listingData: listing });
}
