/*
 * Answers whether the entry screen is to be shown: in the experiment, with no discovery search
 * applied and the search at its defaults. Each input is subscribed to on its own, so a change in
 * any of them brings a new answer, and isDefaultSearchInput judges them together.
 */
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import { useSearchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { useExperimentSearchV2Status } from '@/domain/search/searchV2Experiment';
import { isDefaultSearchInput } from './isDefaultSearchInput';

export function useShouldShowCategoriesEntryScreen() {
  const { isExperiment } = useExperimentSearchV2Status();
  const hasAppliedDiscoverySearch = useCategoriesEntryStore((state) => state.hasAppliedDiscoverySearch);
  const selectedCollection = useCategoriesEntryStore((state) => state.selectedCollection);
  // Selects the input alone, so other changes in the listing search store cause no render.
  const searchInput = useListingSearchStore((state) => state.searchInput?.input);
  const selectedFilters = useSearchFilterStore((state) => state.selectedFilters);
  const selectedUseCases = useCategoryStore((state) => state.selectedUseCases);
  // Asked inside a selector, so that the answer follows definitions that arrive later.
  const isDefaultSearch = useAllSearchFiltersStore(() =>
    isDefaultSearchInput({ searchInput, selectedCollection, selectedFilters, selectedUseCases }),
  );

  // Combined only at the end, because hooks must run in the same order on every render and an
  // early return would skip some.
  return isExperiment && !hasAppliedDiscoverySearch && isDefaultSearch;
}
