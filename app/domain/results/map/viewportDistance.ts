import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { useAllSearchFiltersStore } from '@/domain/search/allSearchFiltersStore';
import { categoriesConstants } from '@/domain/search/categoriesConstants';
import { currentSearchDistance } from '@/domain/search/currentSearchDistance';
import { FilterDistanceKey, FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { searchFilterStore } from '@/domain/search/searchFilterStore';
import { searchFiltersAsSearchInput } from '@/domain/search/searchFiltersAsSearchInput';

export function effectiveSearchDistanceMiles() {
  const miles = currentSearchDistance();
  return Number.isFinite(miles) ? miles : categoriesConstants.defaultSearchDistanceInMiles;
}

/** Widens the distance filter to reach that far, and never narrows it. False where the space type has none. */
export function applyViewportMilesToDistanceFilter(miles: number) {
  const { selectedFilters, updateSingleFilter } = searchFilterStore.getState();
  const definitions = useAllSearchFiltersStore
    .getState()
    .searchFiltersForSpaceType(selectedFilters[FilterSpaceTypeKey]);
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
