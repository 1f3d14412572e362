/*
 * Tells whether a search is still the one that the guest started with. The cheap checks on
 * collection, use cases, day and time come first, and then each quick filter is asked whether it
 * is active. Definitions are read at the moment of the call without subscribing, so a caller has
 * to ask again once they change.
 */
import { useAllSearchFiltersStore } from '@/domain/search/allSearchFiltersStore';
import type { DiscoveryCollection } from '@/domain/search/discovery';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import { isQuickFilterActive, type QuickFilterContext } from '@/domain/search/filters/isQuickFilterActive';
import { QUICK_FILTER_DEFINITIONS } from '@/domain/search/filters/quickFilterDefinitions';

/**
 * A day or time field left out of this list would not by itself stop a search from counting as the
 * default.
 */
const DAY_AND_TIME_FIELDS = [
  'date',
  'start_time',
  'end_time',
  'flexibleStartDate',
  'flexibleEndDate',
  'flexibleDuration',
  'flexibleStartRangeHours',
  'weekend',
] as const;

type Search = Pick<QuickFilterContext, 'searchInput' | 'selectedFilters' | 'selectedUseCases'> & {
  selectedCollection?: DiscoveryCollection;
};

/** The place and the space type do not count: the entry screen has content for each. */
export function isDefaultSearchInput({ selectedCollection, ...search }: Search) {
  const { searchInput, selectedFilters } = search;
  if (selectedCollection || searchInput?.use_case_slugs?.length) return false;
  // Tests for truthy values, so a field holding 0, such as flexibleStartRangeHours, counts as not
  // set.
  if (DAY_AND_TIME_FIELDS.some((field) => searchInput?.[field])) return false;

  const filtersForSpaceType = useAllSearchFiltersStore
    .getState()
    .searchFiltersForSpaceType(selectedFilters[FilterSpaceTypeKey]);
  // The party's size is one of the quick filters.
  return !QUICK_FILTER_DEFINITIONS.some(({ key }) =>
    isQuickFilterActive(key, { ...search, filtersForSpaceType }),
  );
}
