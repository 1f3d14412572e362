/*
 * Turns one review from the guest details query into the props of korvane's review panel. A
 * missing picture becomes undefined, and the reason is worked out apart.
 */
import type { ManageGuestReviewProps } from 'korvane';
import type { GetManageGuestQuery } from '@/core/graphql/generated';
import { bookingReasonsIconMap, isBookingReasonIcon } from '@/domain/bookings/reasons/bookingReasonIcons';

type GuestReview = GetManageGuestQuery['guestDetails']['recentReviews'][number];

export const toPanelReview = (review: GuestReview): ManageGuestReviewProps => ({
  name: review.name,
  userProfileImage: review.profileImage || undefined,
  stars: review.rating,
  description: review.comment,
  timeString: review.relativeTime,
  reason: toPanelReason(review),
});

function toPanelReason({ reason, reasonIcon }: GuestReview): ManageGuestReviewProps['reason'] {
  // An empty reason and the literal 'Other' both give no reason at all, so an icon that came with
  // them is dropped too.
  if (!reason || reason === 'Other') return undefined;
  // A reason whose icon is not in the map keeps its label and goes without the icon.
  return {
    label: reason,
    icon: isBookingReasonIcon(reasonIcon) ? bookingReasonsIconMap[reasonIcon] : undefined,
  };
}
