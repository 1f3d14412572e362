import { createUserStore } from '@/core/stores/createUserStore';
import { useAllSearchFiltersStore } from './allSearchFiltersStore';
import { countActiveFilters } from './countActiveFilters';
import { FilterSpaceTypeKey } from './filterKeys';
import type { SelectedFilters, SelectedFilterValue } from './SearchFilter';

type SearchFilterState = {
  selectedFilters: SelectedFilters;
  /** With another space type, only the filters down to the space type's own are kept. */
  setSelectedFilters(selection: SelectedFilters): void;
  /** Keeps all the others, even when it changes the space type. */
  updateSingleFilter(key: string, value: SelectedFilterValue): void;
  /** To draw from it, call it inside a selector: called in a component, its first answer is memoised. */
  activeFilterCount(): number;
  /** Keeps the space type. */
  resetSelectedFilters(): void;
  reset(): void;
};

const definitionsOf = (selection: SelectedFilters) =>
  useAllSearchFiltersStore.getState().searchFiltersForSpaceType(selection[FilterSpaceTypeKey]);

// The server lists the filters that every space type shares above the space-type filter, and its own below.
function keepSharedFilters(selection: SelectedFilters): SelectedFilters {
  const keys = definitionsOf(selection).map(({ filter_key }) => filter_key);
  const shared = keys.slice(0, keys.indexOf(FilterSpaceTypeKey) + 1);
  return Object.fromEntries(shared.filter((key) => key in selection).map((key) => [key, selection[key]]));
}

export const useSearchFilterStore = createUserStore<SearchFilterState>((set, get) => ({
  selectedFilters: {},
  setSelectedFilters(selection) {
    const isSameSpaceType = selection[FilterSpaceTypeKey] === get().selectedFilters[FilterSpaceTypeKey];
    set({ selectedFilters: isSameSpaceType ? selection : keepSharedFilters(selection) });
  },
  updateSingleFilter: (key, value) => set({ selectedFilters: { ...get().selectedFilters, [key]: value } }),
  activeFilterCount() {
    const { selectedFilters } = get();
    return countActiveFilters(selectedFilters, definitionsOf(selectedFilters));
  },
  resetSelectedFilters() {
    const spaceType = get().selectedFilters[FilterSpaceTypeKey];
    set({ selectedFilters: spaceType ? { [FilterSpaceTypeKey]: spaceType } : {} });
  },
  reset: () => set({ selectedFilters: {} }),
}));

export const searchFilterStore = useSearchFilterStore;
