import { searchStore } from '@/core/stores/searchStore';
import type { SearchInputFilter } from '@/domain/search/DynamicSearchInput';
import { definitionsFor } from '@/domain/search/filters/allSearchFiltersStore';
import { FilterDistanceKey } from '@/domain/search/filters/filterKeys';
import type { SelectedFilters, SelectedFilterValue } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { searchFiltersAsSearchInput } from '@/domain/search/filters/searchFiltersAsSearchInput';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';

/** Names the place while the map has been moved away from the address. */
export const MAP_AREA = 'Map area';

export const useHasMapMoved = () =>
  useListingSearchStore(
    ({ originalLocation: start }) => !!(start?.originalLatitude && start.originalLongitude),
  );

const isDistance = ({ filter_key }: SearchInputFilter) => filter_key === FilterDistanceKey;

function setDistance(value: SelectedFilterValue) {
  searchFilterStore.getState().updateSingleFilter(FilterDistanceKey, value);
  const { selectedFilters } = searchFilterStore.getState();
  const definitions = definitionsFor(selectedFilters);
  // An empty list would beat the defaults of definitions that arrive later.
  if (definitions.length === 0) return;
  const { searchInput, setSingleSearchInput } = useListingSearchStore.getState();
  // Whatever else is selected may still be a choice on another screen, which nobody has searched.
  const searched = searchInput?.input.filters ?? searchFiltersAsSearchInput({}, definitions);
  const distance = searchFiltersAsSearchInput({ [FilterDistanceKey]: value }, definitions).filter(isDistance);
  setSingleSearchInput('filters', [...searched.filter((each) => !isDistance(each)), ...distance]);
}

/** The selected filters with the distance from before the map widened it, unless the guest has chosen one since. */
export function filtersBeforeMove(): SelectedFilters {
  const { selectedFilters } = searchFilterStore.getState();
  const widened = useListingSearchStore.getState().originalLocation?.widened;
  // The map sets a number, the guest a text.
  if (!widened || widened.to !== selectedFilters[FilterDistanceKey]) return selectedFilters;
  return { ...selectedFilters, [FilterDistanceKey]: widened.from };
}

/** For the map, when it shows more than is searched. A zoom can widen the search without moving it. */
export function widenSearchDistance(to: number) {
  const from = filtersBeforeMove()[FilterDistanceKey];
  useListingSearchStore.setState(({ originalLocation }) => ({
    originalLocation: { ...originalLocation, widened: { from, to } },
  }));
  setDistance(to);
}

/** For a new place, where nobody has chosen how far the map had widened the search. */
export function endMapMove() {
  const { selectedFilters } = searchFilterStore.getState();
  const before = filtersBeforeMove();
  if (before !== selectedFilters) setDistance(before[FilterDistanceKey]);
  useListingSearchStore.getState().resetOriginalLocation();
}

/**
 * Takes the search back to where it stood before the guest moved the map, and to the distance that it had then,
 * unless the guest has chosen another since. The address never changed.
 */
export function resetMapPosition() {
  const { originalLocation } = useListingSearchStore.getState();
  // The store refuses a position without both coordinates, as that of a map that has not moved.
  searchStore.getState().setCachedLocation({
    currentLatitude: originalLocation?.originalLatitude,
    currentLongitude: originalLocation?.originalLongitude,
  });
  endMapMove();
}
