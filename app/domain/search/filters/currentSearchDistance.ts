/*
 * Works out the radius from what a search would send, so an unset distance takes the filter's
 * default.
 */
import { Localization } from '@/core/localization/Localization';
import { definitionsFor } from './allSearchFiltersStore';
import { FilterDistanceKey } from './filterKeys';
import { searchFilterStore } from './searchFilterStore';
import { searchFiltersAsSearchInput } from './searchFiltersAsSearchInput';

/** The radius of the current search in miles; NaN when it has no distance filter. */
export function currentSearchDistance(): number {
  const { selectedFilters } = searchFilterStore.getState();
  const definitions = definitionsFor(selectedFilters);
  const filters = searchFiltersAsSearchInput(selectedFilters, definitions);
  // The unit follows the number: 25 on a tennis court gives `['25', 'km']`, about 15.5 miles.
  // Without the filter, `distance` is undefined, which `Number` turns into NaN.
  const [distance, unit] = filters.find(({ filter_key }) => filter_key === FilterDistanceKey)?.values ?? [];
  return unit === 'km' ? Localization().convertKilometersToMiles(Number(distance)) : Number(distance);
}
