/*
 * Reads the distance the search works with and raises the distance filter when the map shows more.
 * Comparison happens in miles, while the stored value is in the filter's own unit.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { categoriesConstants } from '@/domain/search/categories/categoriesConstants';
import { widenSearchDistance } from '@/domain/search/default-search/mapStart';
import { definitionsFor } from '@/domain/search/filters/allSearchFiltersStore';
import { currentSearchDistance } from '@/domain/search/filters/currentSearchDistance';
import { FilterDistanceKey } from '@/domain/search/filters/filterKeys';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';

export function effectiveSearchDistanceMiles() {
  const miles = currentSearchDistance();
  // Without a finite distance the default stands in, so callers can compare numbers.
  return Number.isFinite(miles) ? miles : categoriesConstants.defaultSearchDistanceInMiles;
}

/** Widens the distance filter to reach that far, and never narrows it. False where the space type has none. */
export function applyViewportMilesToDistanceFilter(miles: number) {
  const definitions = definitionsFor(searchFilterStore.getState().selectedFilters);
  const filter = definitions.find(({ filter_key }) => filter_key === FilterDistanceKey);
  if (!filter) return false;

  const { convertMilesToKilometers, convertKilometersToMiles } = Localization();
  const isMetric = filter.unit === 'km';
  const targetMiles = Math.max(miles, effectiveSearchDistanceMiles());
  const target = isMetric ? convertMilesToKilometers(targetMiles) : targetMiles;
  // A missing minimum counts as 0 and a missing maximum as no limit. For a filter in miles, 30
  // asked for against a current 20 and a maximum of 25 gives 25.
  const value = Math.round(Math.min(Math.max(target, filter.min_value ?? 0), filter.max_value ?? Infinity));

  widenSearchDistance(value);
  SegmentService.client?.userEditedFilterDistance({
    maxDistance: isMetric ? convertKilometersToMiles(value) : value,
  });
  // True means that the filter exists, not that its value grew.
  return true;
}
