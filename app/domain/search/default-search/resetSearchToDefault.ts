/*
 * Puts the search back to its defaults across the stores that hold parts of it. What must survive
 * is read from the current search input first; then entry navigation, use cases and filters are
 * cleared, and a new input is written from the kept values. The route parameters come last:
 * setParams merges into those already there, so NO_HAND_OVER has to name each key that it clears.
 */
import { CommonActions } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import {
  DEFAULT_GUEST_COUNTS,
  resolveEntrySpaceTypeSlug,
  SEARCH_PAGE_SIZE,
} from '@/domain/search/categories/categoriesConstants';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { searchFiltersAsSearchInput } from '@/domain/search/filters/searchFiltersAsSearchInput';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';

/** Explore's route parameters once the category that it was opened on is done with. */
export const NO_HAND_OVER = {
  initialTab: undefined,
  initialUseCase: undefined,
  comingFromHomePage: undefined,
};

/** Keeps the place and the space type. */
export function resetSearchToDefault() {
  const { searchInput, setSearchInput } = useListingSearchStore.getState();
  // Has to be read before setSearchInput replaces the input below. The page size falls back to
  // SEARCH_PAGE_SIZE when there is no search yet.
  const { first = SEARCH_PAGE_SIZE, latitude, longitude, space_type_slug } = searchInput?.input ?? {};
  const slug = resolveEntrySpaceTypeSlug(space_type_slug);

  useCategoriesEntryStore.getState().clearEntryNavigation();

  useCategoryStore.getState().setSelectedUseCases([]);

  const { resetSelectedFilters, updateSingleFilter } = searchFilterStore.getState();
  resetSelectedFilters();
  // Must follow the reset, which would otherwise discard the space type again.
  updateSingleFilter(FilterSpaceTypeKey, slug);

  const { spaceTypes, setSelectedSpaceType } = useCategoryStore.getState();
  const spaceType = spaceTypes.find(({ space_type }) => space_type.slug === slug);
  // When the loaded space types do not include the slug, the category store keeps its present
  // space type, while the filters and the search input still take the slug.
  if (spaceType) setSelectedSpaceType(spaceType);

  const definitions = useAllSearchFiltersStore.getState().searchFiltersForSpaceType(slug);
  // Only the space type is passed as selected, so whatever else comes back stems from the
  // definitions' defaults.
  const filters = searchFiltersAsSearchInput({ [FilterSpaceTypeKey]: slug }, definitions);
  // The input is built anew instead of being spread from the old one, which is how dates, times
  // and any other earlier field drop out.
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
  RootNavigation.dispatch(CommonActions.setParams(NO_HAND_OVER));
}
