import { IconButton } from 'korvane';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { isListingBeingOnboarded } from '@/domain/listings/ListingStatus';
import { useCalendarStore } from './calendarStore';

/** Opens the availability settings of the calendar's listing. There are none before the listing has been approved. */
export function CogWheel({ onNavigateBack }: { onNavigateBack(): void }) {
  const listing = useCalendarStore((calendar) => calendar.listing);
  if (!listing || isListingBeingOnboarded(listing)) return null;
  const listingId = listing.id;

  function open() {
    SegmentService.client?.hostCalendarPressedManageGeneralAvailability({});
    RootNavigation.navigate('AvailabilitySettings', { listingId, onNavigateBack });
  }

  return <IconButton icon="gear" accessibilityLabel="Availability settings" onPress={open} />;
}
