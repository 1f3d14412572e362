import { isDeepEqual } from '@/core/isDeepEqual';
import { useAllSearchFiltersStore } from '@/domain/search/allSearchFiltersStore';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { searchFilterStore } from '@/domain/search/searchFilterStore';
import { searchFiltersAsSearchInput } from '@/domain/search/searchFiltersAsSearchInput';
import { searchInputAsSelectedFilters } from '@/domain/search/searchInputAsSelectedFilters';

/** A search can name its categories before their records are known: after a link, or a sign-out. */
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
  // Also the same ones again, which brings their waitlist back.
  categories.setSelectedUseCases(useCases.length > selectedUseCases.length ? useCases : selectedUseCases);
}
