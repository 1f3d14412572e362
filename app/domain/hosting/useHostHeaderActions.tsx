/*
 * Builds the header options for a host's screen: a button that opens the calendar on the selected
 * listing, drawn only while the app is in its host view.
 */
import { IconButton } from 'korvane';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useAppStore } from '@/core/stores/appStore';
import { useListingStore } from './listingStore';

/** What the title row of a host's main screens offers under `proTab`; nothing elsewhere. */
export function useHostHeaderActions() {
  const isShown = useAppStore(({ proTab, appView }) => proTab && appView === 'host');
  // With nothing selected the route gets undefined, not the store's null.
  const poolId = useListingStore((state) => state.selectedListingId) ?? undefined;

  return {
    headerRight: isShown && (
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
