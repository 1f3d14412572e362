import { isDeepEqual } from '@/core/isDeepEqual';
import { createUserStore } from '@/core/stores/createUserStore';
import { definitionsFor } from './allSearchFiltersStore';
import { FilterSpaceTypeKey } from './filterKeys';
import { areRangeSliderFilterValuesEqual } from './rangeSlider';
import type { SearchFilterDefinition, SelectedFilters, SelectedFilterValue } from './SearchFilter';
import { sanitizeSearchFilterValue } from './sanitizeSearchFilterValue';
import { withOfferedChoices } from './withOfferedChoices';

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

// The server lists the filters that every space type shares above the space-type filter, and its own below.
function keepSharedFilters(selection: SelectedFilters): SelectedFilters {
  const keys = definitionsFor(selection).map(({ filter_key }) => filter_key);
  const shared = keys.slice(0, keys.indexOf(FilterSpaceTypeKey) + 1);
  return Object.fromEntries(shared.filter((key) => key in selection).map((key) => [key, selection[key]]));
}

export const useSearchFilterStore = createUserStore<SearchFilterState>(
  (set, get) => ({
    selectedFilters: {},
    setSelectedFilters(selection) {
      const isSameSpaceType = selection[FilterSpaceTypeKey] === get().selectedFilters[FilterSpaceTypeKey];
      set({ selectedFilters: isSameSpaceType ? selection : keepSharedFilters(selection) });
    },
    updateSingleFilter: (key, value) => set({ selectedFilters: { ...get().selectedFilters, [key]: value } }),
    activeFilterCount() {
      const { selectedFilters } = get();
      return countActiveFilters(selectedFilters, definitionsFor(selectedFilters));
    },
    resetSelectedFilters() {
      const spaceType = get().selectedFilters[FilterSpaceTypeKey];
      set({ selectedFilters: spaceType ? { [FilterSpaceTypeKey]: spaceType } : {} });
    },
    reset: () => set({ selectedFilters: {} }),
  }),
  {
    // They are part of the search, which stays.
    keep: ({ selectedFilters }) => ({ selectedFilters }),
  },
);

/** How far the guest has narrowed the search: one for each changed filter, or for each choice of a list. */
function countActiveFilters(selection: SelectedFilters, definitions: readonly SearchFilterDefinition[]) {
  const offered = withOfferedChoices(selection, definitions);
  return definitions
    .filter(({ filter_key }) => filter_key !== FilterSpaceTypeKey && offered[filter_key] != null)
    .reduce((sum, definition) => sum + countOf(offered[definition.filter_key], definition), 0);
}

function countOf(value: SelectedFilterValue, { type, default_value, max_value }: SearchFilterDefinition) {
  const values = sanitizeSearchFilterValue(value);
  const defaults = default_value?.split(',') ?? [];

  switch (type) {
    case 'MULTISELECT_CARDS':
    case 'MULTISELECT_PILLS':
    case 'MULTISELECT_VERTICAL':
      return isDeepEqual(values, defaults) ? 0 : values.length;
    case 'KEYWORD_PILLS':
      return values.length;
    case 'CARD_SELECT_VERTICAL':
    case 'RADIO_ICON':
    case 'RADIO_PILLS':
    case 'SELECT_VERTICAL':
    case 'SLIDER_OPTIONS':
      // A number is a distance that the search's map has set by itself: a choice is a text.
      return typeof value === 'number' || value === default_value ? 0 : 1;
    case 'RANGE_SLIDER':
    case 'HISTOGRAM_RANGE_SLIDER':
      return areRangeSliderFilterValuesEqual(values.map(Number), defaults.map(Number), max_value ?? Infinity)
        ? 0
        : 1;
    case 'SLIDER':
      return value === Number(default_value) ? 0 : 1;
    case 'CHECKBOX':
    case 'TOGGLE':
      return value === (default_value === 'true') ? 0 : 1;
    // "MAP" is not counted: moving the search's map sets the distance by itself.
    default:
      return 0;
  }
}

export const searchFilterStore = useSearchFilterStore;
