/*
 * Tells whether the categories entry screen is due: in the experiment, with no discovery search
 * applied and the search still at its default. Each piece of search state has its own
 * subscription, and `isDefaultSearchInput` judges them together.
 */
import { useAllSearchFiltersStore } from '../allSearchFiltersStore';
import { useCategoriesEntryStore } from '../categoriesEntryStore';
import { useCategoryStore } from '../categoryStore';
import { useListingSearchStore } from '../listingSearchStore';
import { useSearchFilterStore } from '../searchFilterStore';
import { useExperimentSearchV2Status } from '../searchV2Experiment';
import { isDefaultSearchInput } from './isDefaultSearchInput';

export function useShouldShowCategoriesEntryScreen() {
  const { isExperiment } = useExperimentSearchV2Status();
  const hasAppliedDiscoverySearch = useCategoriesEntryStore((state) => state.hasAppliedDiscoverySearch);
  const selectedCollection = useCategoriesEntryStore((state) => state.selectedCollection);
  const searchInput = useListingSearchStore((state) => state.searchInput?.input);
  const selectedFilters = useSearchFilterStore((state) => state.selectedFilters);
  const selectedUseCases = useCategoryStore((state) => state.selectedUseCases);
  // Asked inside a selector, so that the answer follows definitions that arrive later.
  const isDefaultSearch = useAllSearchFiltersStore(() =>
    isDefaultSearchInput({ searchInput, selectedCollection, selectedFilters, selectedUseCases }),
  );

  // Combine the answers here, after the hooks have run: a hook moved behind `&&` would be skipped
  // in some renders, and React needs the same hooks in the same order.
  return isExperiment && !hasAppliedDiscoverySearch && isDefaultSearch;
}
