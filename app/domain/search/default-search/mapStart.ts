import { searchStore } from '@/core/stores/searchStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';

/** Names the place while the map has been moved away from the address. */
export const MAP_AREA = 'Map area';

export const useHasMapMoved = () =>
  useListingSearchStore(
    ({ originalLocation: start }) => !!(start?.originalLatitude && start.originalLongitude),
  );

/** Takes the search back to where it stood before the guest moved the map. The address never changed. */
export function resetMapPosition() {
  const { originalLocation, resetOriginalLocation } = useListingSearchStore.getState();
  // The store refuses a position without both coordinates, as that of a map that has not moved.
  searchStore.getState().setCachedLocation({
    currentLatitude: originalLocation?.originalLatitude,
    currentLongitude: originalLocation?.originalLongitude,
  });
  resetOriginalLocation();
}
