import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { categoriesConstants } from '@/domain/search/categories/categoriesConstants';
import { definitionsFor } from '@/domain/search/filters/allSearchFiltersStore';
import { currentSearchDistance } from '@/domain/search/filters/currentSearchDistance';
import { FilterDistanceKey } from '@/domain/search/filters/filterKeys';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { searchFiltersAsSearchInput } from '@/domain/search/filters/searchFiltersAsSearchInput';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';

export function effectiveSearchDistanceMiles() {
  const miles = currentSearchDistance();
  return Number.isFinite(miles) ? miles : categoriesConstants.defaultSearchDistanceInMiles;
}

/** Widens the distance filter to reach that far, and never narrows it. False where the space type has none. */
export function applyViewportMilesToDistanceFilter(miles: number) {
  const { selectedFilters, updateSingleFilter } = searchFilterStore.getState();
  const definitions = definitionsFor(selectedFilters);
  const filter = definitions.find(({ filter_key }) => filter_key === FilterDistanceKey);
  if (!filter) return false;

  const { convertMilesToKilometers, convertKilometersToMiles } = Localization();
  const isMetric = filter.unit === 'km';
  const targetMiles = Math.max(miles, effectiveSearchDistanceMiles());
  const target = isMetric ? convertMilesToKilometers(targetMiles) : targetMiles;
  const value = Math.round(Math.min(Math.max(target, filter.min_value ?? 0), filter.max_value ?? Infinity));

  updateSingleFilter(FilterDistanceKey, value);
  const filters = searchFiltersAsSearchInput(searchFilterStore.getState().selectedFilters, definitions);
  useListingSearchStore.getState().setMultipleSearchInput([{ key: 'filters', value: filters }]);
  SegmentService.client?.userEditedFilterDistance({
    maxDistance: isMetric ? convertKilometersToMiles(value) : value,
  });
  return true;
}
