import { createDeviceStore } from '@/core/stores/createDeviceStore';
import { createStorageWithTTL } from '@/core/stores/createStorageWithTTL';
import { persistVersioned } from '@/core/stores/persistVersioned';
import { FilterSpaceTypeKey } from './filterKeys';
import type { SearchFilter, SelectedFilters, SpaceTypeSearchFilters } from './SearchFilter';

const ONE_HOUR = 3_600_000;

type AllSearchFiltersState = {
  allSearchFilters: SpaceTypeSearchFilters[];
  setAllSearchFilters(list: SpaceTypeSearchFilters[]): void;
  /** In the server's order. Without a slug, the filters that serve while no space type is chosen. */
  searchFiltersForSpaceType(slug?: string | null): SearchFilter[];
  reset(): void;
};

// Always the same list, or a selector that finds no group would redraw for ever.
const NO_FILTERS: SearchFilter[] = [];

export const useAllSearchFiltersStore = createDeviceStore<AllSearchFiltersState>((set, get) => ({
  allSearchFilters: [],
  setAllSearchFilters: (allSearchFilters) => set({ allSearchFilters }),
  searchFiltersForSpaceType: (slug) =>
    get().allSearchFilters.find((group) => (group.space_type_slug ?? null) === (slug ?? null))
      ?.search_filters ?? NO_FILTERS,
  reset: () => set({ allSearchFilters: [] }),
}));

/** The filters that there are for the selected space type. */
export const definitionsFor = (selection: SelectedFilters) =>
  useAllSearchFiltersStore.getState().searchFiltersForSpaceType(selection[FilterSpaceTypeKey]);

export const useDefinitionsFor = (selection: SelectedFilters) =>
  useAllSearchFiltersStore((state) => state.searchFiltersForSpaceType(selection[FilterSpaceTypeKey]));

export const allSearchFiltersStoreRestored = persistVersioned(useAllSearchFiltersStore, {
  key: 'all-search-filters-storage',
  storage: createStorageWithTTL(ONE_HOUR),
});
