import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useAllSearchFiltersStore } from '../allSearchFiltersStore';
import { DEFAULT_GUEST_COUNTS, resolveEntrySpaceTypeSlug, SEARCH_PAGE_SIZE } from '../categoriesConstants';
import { useCategoriesEntryStore } from '../categoriesEntryStore';
import { useCategoryStore } from '../categoryStore';
import { FilterSpaceTypeKey } from '../filterKeys';
import { useListingSearchStore } from '../listingSearchStore';
import { searchFilterStore } from '../searchFilterStore';
import { searchFiltersAsSearchInput } from '../searchFiltersAsSearchInput';

/** Keeps the place and the space type. */
export function resetSearchToDefault() {
  const { searchInput, setSearchInput } = useListingSearchStore.getState();
  const { first = SEARCH_PAGE_SIZE, latitude, longitude, space_type_slug } = searchInput?.input ?? {};
  const slug = resolveEntrySpaceTypeSlug(space_type_slug);

  useCategoriesEntryStore.getState().clearEntryNavigation();

  // The waitlist on offer goes with the use case that it was for.
  useCategoryStore.setState({ selectedUseCases: [], waitlistedUseCase: undefined });

  const { resetSelectedFilters, updateSingleFilter } = searchFilterStore.getState();
  resetSelectedFilters();
  updateSingleFilter(FilterSpaceTypeKey, slug);

  const { spaceTypes, setSelectedSpaceType } = useCategoryStore.getState();
  const spaceType = spaceTypes.find(({ space_type }) => space_type.slug === slug);
  if (spaceType) setSelectedSpaceType(spaceType);

  const definitions = useAllSearchFiltersStore.getState().searchFiltersForSpaceType(slug);
  const filters = searchFiltersAsSearchInput({ [FilterSpaceTypeKey]: slug }, definitions);
  setSearchInput({
    input: {
      ...DEFAULT_GUEST_COUNTS,
      first,
      page: 1,
      latitude,
      longitude,
      space_type_slug: slug,
      use_case_slugs: [],
      // An empty list would beat the defaults of definitions that arrive later.
      ...(filters.length > 0 && { filters }),
      optInSearchV2: true,
    },
  });

  // Or Explore would go on searching for the shortcut that opened it.
  RootNavigation.setParams({ comingFromHomePage: undefined });
}
