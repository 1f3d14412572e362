import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { searchFiltersAsSearchInput } from '@/domain/search/filters/searchFiltersAsSearchInput';
import { type SearchInputChange, useListingSearchStore } from '@/domain/search/listingSearchStore';
import { useCategoriesEntryStore } from './categoriesEntryStore';
import { useCategoryStore } from './categoryStore';
import { keepsUseCases } from './keptUseCases';

/**
 * Makes the tab, the selected filters and the search input agree on one space type; without a slug, on all. The use
 * cases of another one are dropped.
 */
export function setSearchSpaceType(slug?: string) {
  const { spaceTypes, setSelectedSpaceType, setSelectedUseCases } = useCategoryStore.getState();
  setSelectedSpaceType(spaceTypes.find(({ space_type }) => space_type.slug === slug));
  searchFilterStore.getState().updateSingleFilter(FilterSpaceTypeKey, slug);

  // Stored filters name the former type and its own choices. Without any, the search sends the defaults.
  const { searchInput, setMultipleSearchInput } = useListingSearchStore.getState();
  const definitions = useAllSearchFiltersStore.getState().searchFiltersForSpaceType(slug);
  const filters =
    searchInput?.input.filters && definitions.length > 0
      ? searchFiltersAsSearchInput(searchFilterStore.getState().selectedFilters, definitions)
      : undefined;
  // A collection's title must not stay over another category's results.
  if (slug !== searchInput?.input.space_type_slug)
    useCategoriesEntryStore.getState().setSelectedCollection(undefined);
  const changes: SearchInputChange[] = [
    { key: 'space_type_slug', value: slug },
    { key: 'filters', value: filters },
  ];
  if (!keepsUseCases(slug)) {
    setSelectedUseCases([]);
    changes.push({ key: 'use_case_slugs' });
  }
  setMultipleSearchInput(changes);
}
