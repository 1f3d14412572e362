/*
 * Gives a distance filter's choices and turns a chosen key into miles.
 */
import { Localization } from '@/core/localization/Localization';
import { categoriesConstants } from '@/domain/search/categoriesConstants';
import { DISTANCE_FILTER_CHOICES } from '@/domain/search/filters/filterConstants';
import type { SearchFilter } from '@/domain/search/SearchFilter';

type DistanceFilter = Pick<SearchFilter, 'choices' | 'unit' | 'default_value'>;

const isInKilometers = ({ unit }: DistanceFilter) => unit === 'km';

/**
 * The filter's own choices win; otherwise the shared ones serve, relabelled for kilometers with
 * their keys unchanged.
 */
export function getDistanceChoices(filter: DistanceFilter) {
  if (filter.choices.length > 0) return filter.choices;
  if (!isInKilometers(filter)) return DISTANCE_FILTER_CHOICES;
  return DISTANCE_FILTER_CHOICES.map((choice) => ({ ...choice, label: `< ${choice.key} km` }));
}

/** Of a chosen key, else of the filter's default. */
export function getDistanceInMiles(filter: DistanceFilter, key?: string) {
  // With no key the default counts. NaN, 0 and negative numbers lead to the usual viewport, and
  // kilometers are converted, so callers get miles in every case.
  const distance = Number(key ?? filter.default_value);
  if (!Number.isFinite(distance) || distance <= 0) return categoriesConstants.defaultMapViewportMiles;
  return isInKilometers(filter) ? Localization().convertKilometersToMiles(distance) : distance;
}
