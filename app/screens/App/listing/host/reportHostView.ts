import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';

/** A guest wants to know who the host is. */
export const reportHostView = ({ id: listingId, user: host }: ListingRecord) =>
  SegmentService.client?.userPressedViewHostProfile({
    listingId,
    hostId: host?.id,
    hostVerified: host?.is_verified,
  });
