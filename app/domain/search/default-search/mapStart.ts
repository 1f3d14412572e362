import { searchStore } from '@/core/stores/searchStore';
import { definitionsFor } from '@/domain/search/filters/allSearchFiltersStore';
import { FilterDistanceKey } from '@/domain/search/filters/filterKeys';
import type { SelectedFilterValue } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { searchFiltersAsSearchInput } from '@/domain/search/filters/searchFiltersAsSearchInput';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';

/** Names the place while the map has been moved away from the address. */
export const MAP_AREA = 'Map area';

export const useHasMapMoved = () =>
  useListingSearchStore(
    ({ originalLocation: start }) => !!(start?.originalLatitude && start.originalLongitude),
  );

/** The filter's key, as a text, where the guest has chosen it; a number where the map has set it. */
const chosenDistance = () => searchFilterStore.getState().selectedFilters[FilterDistanceKey];

function setDistance(value: SelectedFilterValue) {
  searchFilterStore.getState().updateSingleFilter(FilterDistanceKey, value);
  const { selectedFilters } = searchFilterStore.getState();
  const definitions = definitionsFor(selectedFilters);
  // An empty list would beat the defaults of definitions that arrive later.
  if (definitions.length === 0) return;
  const filters = searchFiltersAsSearchInput(selectedFilters, definitions);
  useListingSearchStore.getState().setSingleSearchInput('filters', filters);
}

/** For the map, when it shows more than is searched. The way back takes it for the map's doing, not the guest's. */
export function widenSearchDistance(to: number) {
  const { originalLocation: start } = useListingSearchStore.getState();
  if (start?.originalLatitude) {
    const { widened } = start;
    const from = widened && widened.to === chosenDistance() ? widened.from : chosenDistance();
    useListingSearchStore.setState({ originalLocation: { ...start, widened: { from, to } } });
  }
  setDistance(to);
}

/**
 * Takes the search back to where it stood before the guest moved the map, and to the distance that it had then,
 * unless the guest has chosen another since. The address never changed.
 */
export function resetMapPosition() {
  const { originalLocation, resetOriginalLocation } = useListingSearchStore.getState();
  // The store refuses a position without both coordinates, as that of a map that has not moved.
  searchStore.getState().setCachedLocation({
    currentLatitude: originalLocation?.originalLatitude,
    currentLongitude: originalLocation?.originalLongitude,
  });
  const widened = originalLocation?.widened;
  if (widened && widened.to === chosenDistance()) setDistance(widened.from);
  resetOriginalLocation();
}
