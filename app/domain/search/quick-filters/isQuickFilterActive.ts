/*
 * Decides whether a quick filter's pill is lit, which means that the search differs from its
 * defaults in that respect. `isQuickFilterActive` first matches the selections to what the space
 * type offers, then runs the rule for the key on the adjusted context. The rules change nothing
 * and share no state, so they can be asked in any order.
 */
import { isDeepEqual } from '@/core/isDeepEqual';
import type { SearchUseCase } from '@/domain/search/categories/categories';
import { DEFAULT_GUEST_COUNTS } from '@/domain/search/categories/categoriesConstants';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import {
  getDefaultDistanceValue,
  getDefaultMustAllowsValues,
  getDefaultMustHavesValues,
  getDefaultPriceValues,
  getFilterByKey,
} from '@/domain/search/filters/filterDefaults';
import { FilterDistanceKey, FilterMustHavesKey, FilterPriceKey } from '@/domain/search/filters/filterKeys';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import { areRangeSliderFilterValuesEqual } from '@/domain/search/filters/rangeSlider';
import type { SearchFilter, SelectedFilters } from '@/domain/search/filters/SearchFilter';
import { withOfferedChoices } from '@/domain/search/filters/withOfferedChoices';
import { getGuestCounts } from '@/domain/search/guestCounts';
import { isMustHavesMustAllowActive, isPetFriendlyFilterActive } from './mustAllow';
import { QUICK_FILTER_TOGGLE_KEYS, type QuickFilterKey } from './quickFilterDefinitions';

export type QuickFilterContext = {
  searchInput?: DynamicSearchInput;
  selectedFilters: SelectedFilters;
  selectedUseCases: readonly SearchUseCase[];
  filtersForSpaceType: readonly SearchFilter[];
  /**
   * Gives the upper end of the price range where the price filter names no maximum.
   */
  histogramData?: Partial<HistogramData> | null;
};

type Rule = (context: QuickFilterContext) => boolean;

const isOn =
  (toggle: keyof typeof QUICK_FILTER_TOGGLE_KEYS): Rule =>
  ({ selectedFilters }) => {
    const value = selectedFilters[QUICK_FILTER_TOGGLE_KEYS[toggle]];
    // A toggle can be stored as a text, and "false" would pass a plain truth test.
    return value === true || value === 'true';
  };

/**
 * Compares complete counts, with the usual ones filled in, so 2 adults and 0 pets named outright
 * still count as unchanged.
 */
const hasOtherGuests = ({ searchInput }: QuickFilterContext) =>
  !isDeepEqual(getGuestCounts(searchInput), DEFAULT_GUEST_COUNTS);

function hasOtherPrice({ selectedFilters, filtersForSpaceType, histogramData }: QuickFilterContext) {
  const selected = selectedFilters[FilterPriceKey];
  const defaults = getDefaultPriceValues(filtersForSpaceType);
  // Without default prices there is nothing to differ from, so the pill stays dark.
  if (!Array.isArray(selected) || defaults.length === 0) return false;

  // The maximum tells whether a range is open at the top: at 200, a lone 20 equals the default 20
  // to 200. With no maximum known, `Infinity` keeps the two apart.
  const max = getFilterByKey(filtersForSpaceType, FilterPriceKey)?.max_value ?? histogramData?.x_max;
  return !areRangeSliderFilterValuesEqual(selected.map(Number), defaults, max ?? Infinity);
}

function hasOtherDistance({ selectedFilters, filtersForSpaceType }: QuickFilterContext) {
  const selected = selectedFilters[FilterDistanceKey];
  // Both sides are compared as text, so 10 equals "10". Where the filter has no default, any
  // chosen distance counts.
  return selected != null && String(selected) !== getDefaultDistanceValue(filtersForSpaceType);
}

function hasOtherMustHaves({ selectedFilters, filtersForSpaceType: filters }: QuickFilterContext) {
  const selected = selectedFilters[FilterMustHavesKey];
  // Empty texts are dropped here and from the defaults, so a list holding just an empty text
  // counts as no choice.
  const chosen = Array.isArray(selected) ? selected.filter(Boolean) : [];
  return (
    (chosen.length > 0 && !isDeepEqual(chosen, getDefaultMustHavesValues(filters).filter(Boolean))) ||
    isMustHavesMustAllowActive(selectedFilters, filters, getDefaultMustAllowsValues(filters))
  );
}

/**
 * The `Record` type makes a new quick filter key fail to compile until it has a rule.
 */
const RULES: Record<QuickFilterKey, Rule> = {
  guests: hasOtherGuests,
  price: hasOtherPrice,
  distance: hasOtherDistance,
  mustHaves: hasOtherMustHaves,
  vibes: ({ selectedUseCases }) => selectedUseCases.length > 0,
  instantBook: isOn('instantBook'),
  petFriendly: ({ selectedFilters, filtersForSpaceType }) =>
    isPetFriendlyFilterActive(selectedFilters, filtersForSpaceType),
  deals: isOn('deals'),
};

export function isQuickFilterActive(key: QuickFilterKey, context: QuickFilterContext) {
  // A must-have that the space type does not offer, such as "heated" where the one choice is
  // "wifi", must not light a pill.
  const selectedFilters = withOfferedChoices(context.selectedFilters, context.filtersForSpaceType);
  return RULES[key]({ ...context, selectedFilters });
}
