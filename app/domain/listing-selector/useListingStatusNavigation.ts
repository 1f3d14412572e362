import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';

/** Leads to where the listing is paused, taken off the market or put back on it. */
export function useListingStatusNavigation(listing: HostListing | undefined, beforeNavigate: () => void) {
  const { navigate } = useAppNavigation();

  return {
    onChangeStatus() {
      if (!listing) return;
      beforeNavigate();
      SegmentService.client?.hostAvailabilitySettingPressedListingStatus({ listingId: listing.id });
      navigate('ListingStatus', { listingId: listing.id });
    },
  };
}
