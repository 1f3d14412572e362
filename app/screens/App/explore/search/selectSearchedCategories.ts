import { isDeepEqual } from '@/core/isDeepEqual';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { searchFiltersAsSearchInput } from '@/domain/search/filters/searchFiltersAsSearchInput';
import { searchInputAsSelectedFilters } from '@/domain/search/filters/searchInputAsSelectedFilters';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';

/**
 * Selects the categories that the search names. After a link or a sign-out it names them before their records
 * are known.
 */
export function selectSearchedCategories() {
  const {
    space_type_slug: slug,
    use_case_slugs: slugs,
    filters,
  } = useListingSearchStore.getState().searchInput?.input ?? {};
  const categories = useCategoryStore.getState();

  const spaceType = categories.spaceTypes.find((each) => each.space_type.slug === slug);
  if (spaceType && !categories.selectedSpaceType) {
    categories.setSelectedSpaceType(spaceType);
    searchFilterStore.getState().updateSingleFilter(FilterSpaceTypeKey, slug);
  }

  // A sign-out empties the selection, and the next filters would be built from that.
  const { selectedFilters, setSelectedFilters } = searchFilterStore.getState();
  if (filters && Object.keys(selectedFilters).every((key) => key === FilterSpaceTypeKey)) {
    const definitions = useAllSearchFiltersStore.getState().searchFiltersForSpaceType(slug);
    if (!isDeepEqual(filters, searchFiltersAsSearchInput(selectedFilters, definitions)))
      setSelectedFilters({ ...searchInputAsSelectedFilters(filters, definitions), ...selectedFilters });
  }

  const useCases = categories.useCases.filter((each) => slugs?.includes(each.use_case.slug));
  const { selectedUseCases } = categories;
  // Set again even if unchanged, which brings their waitlist back.
  categories.setSelectedUseCases(useCases.length > selectedUseCases.length ? useCases : selectedUseCases);
}
