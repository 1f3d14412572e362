import { Localization } from '@/core/localization/Localization';
import { useAllSearchFiltersStore } from './allSearchFiltersStore';
import { FilterDistanceKey, FilterSpaceTypeKey } from './filterKeys';
import { searchFilterStore } from './searchFilterStore';
import { searchFiltersAsSearchInput } from './searchFiltersAsSearchInput';

/** The radius of the current search in miles; NaN when it has no distance filter. */
export function currentSearchDistance(): number {
  const { selectedFilters } = searchFilterStore.getState();
  const definitions = useAllSearchFiltersStore
    .getState()
    .searchFiltersForSpaceType(selectedFilters[FilterSpaceTypeKey]);
  const filters = searchFiltersAsSearchInput(selectedFilters, definitions);
  const [distance, unit] = filters.find(({ filter_key }) => filter_key === FilterDistanceKey)?.values ?? [];
  return unit === 'km' ? Localization().convertKilometersToMiles(Number(distance)) : Number(distance);
}
