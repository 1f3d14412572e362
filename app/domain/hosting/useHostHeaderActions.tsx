import { IconButton } from 'korvane';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useProTab } from '@/core/stores/appStore';
import { useListingStore } from './listingStore';

/** What the title row of a host's main screens offers under `proTab`; nothing elsewhere. */
export function useHostHeaderActions() {
  const hasProTab = useProTab();
  const poolId = useListingStore((state) => state.selectedListingId) ?? undefined;

  return {
    headerRight: hasProTab && (
      <IconButton
        icon="calendar-dots"
        variant="tertiary"
        size="lg"
        accessibilityLabel="Open calendar"
        onPress={() => RootNavigation.navigate('CalendarScreen', { poolId, isTab: false })}
      />
    ),
  };
}
