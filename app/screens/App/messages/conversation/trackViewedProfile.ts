import { SegmentService } from '@/core/analytics/SegmentService';
import type { BasicUserFragment } from '@/core/graphql/generated';
import type { ChatBooking } from '@/screens/App/messages/booking/getBookingForChat';

/** Notes which profile was looked at. A guest sees the reviews of the host's listing there. */
export const trackViewedProfile =
  (isHost: boolean, booking?: ChatBooking) =>
  ({ id, img_url, reviewsCount, is_verified }: BasicUserFragment) =>
    SegmentService.client?.userViewedMemberProfileFromMessages({
      associatedUserHasPhoto: !!img_url,
      associatedUserHasReviews: !!(isHost ? reviewsCount : booking?.poolPrivate.reviewsCount),
      associatedUserId: Number(id),
      associatedUserIsVerified: is_verified,
    });
