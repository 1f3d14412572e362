import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';

/** Tells analytics that a guest looks at the host's profile. */
export const reportHostView = ({ id: listingId, user: host }: ListingRecord) =>
  SegmentService.client?.userPressedViewHostProfile({
    listingId,
    hostId: host?.id,
    hostVerified: host?.is_verified,
  });
