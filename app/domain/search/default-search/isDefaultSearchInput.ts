import { isDeepEqual } from '@/core/isDeepEqual';
import type { DiscoveryCollection } from '@/domain/search/discovery';
import { definitionsFor } from '@/domain/search/filters/allSearchFiltersStore';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import type { SearchFilterDefinition, SelectedFilters } from '@/domain/search/filters/SearchFilter';
import { searchFiltersAsSearchInput } from '@/domain/search/filters/searchFiltersAsSearchInput';
import {
  isQuickFilterActive,
  type QuickFilterContext,
} from '@/domain/search/quick-filters/isQuickFilterActive';
import { QUICK_FILTER_DEFINITIONS } from '@/domain/search/quick-filters/quickFilterDefinitions';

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

/** What a selection asks of a listing. A toggle that is off asks as little as one that was never touched. */
const demandsOf = (selection: SelectedFilters, definitions: readonly SearchFilterDefinition[]) =>
  searchFiltersAsSearchInput(selection, definitions).filter(({ values }) => values[0] !== 'false');

type Search = Pick<QuickFilterContext, 'searchInput' | 'selectedFilters' | 'selectedUseCases'> & {
  selectedCollection?: DiscoveryCollection;
};

/** The place and the space type do not count: the entry screen has content for each. */
export function isDefaultSearchInput({ selectedCollection, ...search }: Search) {
  const { searchInput, selectedFilters } = search;
  if (selectedCollection || searchInput?.use_case_slugs?.length) return false;
  if (DAY_AND_TIME_FIELDS.some((field) => searchInput?.[field])) return false;

  const spaceType = selectedFilters[FilterSpaceTypeKey];
  const filtersForSpaceType = definitionsFor(selectedFilters);
  const usual = { [FilterSpaceTypeKey]: spaceType };
  if (!isDeepEqual(demandsOf(selectedFilters, filtersForSpaceType), demandsOf(usual, filtersForSpaceType)))
    return false;

  // The party's size is one of the quick filters.
  return !QUICK_FILTER_DEFINITIONS.some(({ key }) =>
    isQuickFilterActive(key, { ...search, filtersForSpaceType }),
  );
}
