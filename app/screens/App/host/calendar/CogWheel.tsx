import { IconButton } from 'korvane';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { isListingBeingOnboarded } from '@/domain/listings/ListingStatus';

/** Opens the availability settings of the selected listing. There are none before the listing has been approved. */
export function CogWheel({ onNavigateBack }: { onNavigateBack(): void }) {
  const listing = useListingStore((state) => state.selectedListing);
  if (!listing || isListingBeingOnboarded(listing)) return null;

  function open() {
    SegmentService.client?.hostCalendarPressedManageGeneralAvailability({});
    RootNavigation.navigate('AvailabilitySettings', { onNavigateBack });
  }

  return <IconButton icon="gear" accessibilityLabel="Availability settings" onPress={open} />;
}
