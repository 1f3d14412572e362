/*
 * Words the choice behind an active quick filter for its pill. The key selects a labeller from
 * `LABELLERS`, which reads the selection from the context and looks up names, units and limits in
 * the filter definitions of the space type. A pill that is inactive, has no labeller or gets an
 * empty text shows its unselected label.
 */
import pluralize from 'pluralize';
import { sumGuests } from '@/components/utils/sumGuests';
import { DISTANCE_FILTER_CHOICES } from '@/domain/search/filters/filterConstants';
import {
  getDefaultDistanceValue,
  getDefaultPriceValues,
  getFilterByKey,
} from '@/domain/search/filters/filterDefaults';
import {
  FilterDistanceKey,
  FilterMustAllowsKey,
  FilterMustHavesKey,
  FilterPriceKey,
} from '@/domain/search/filters/filterKeys';
import { hasUnboundedRangeSliderMax } from '@/domain/search/filters/rangeSlider';
import type { SelectedFilterValue } from '@/domain/search/filters/SearchFilter';
import { getGuestCounts } from '@/domain/search/guestCounts';
import type { QuickFilterContext } from './isQuickFilterActive';
import type { QuickFilterKey, QuickFilterSheetKey } from './quickFilterDefinitions';

type Labeller = (context: QuickFilterContext) => string;

/**
 * A selection that is not a list counts as empty.
 */
const asTexts = (value: SelectedFilterValue) => (Array.isArray(value) ? value.map(String) : []);

/** "Wifi +2" */
export function formatMultiSelectLabel([first = '', ...others]: string[]) {
  // An empty list gives an empty text, which makes the caller fall back to the unselected label.
  return others.length > 0 ? `${first} +${others.length}` : first;
}

const labelGuests: Labeller = ({ searchInput }) =>
  pluralize('Guest', sumGuests(getGuestCounts(searchInput)), true);

const labelPrice: Labeller = ({ selectedFilters, filtersForSpaceType }) => {
  const price = getFilterByKey(filtersForSpaceType, FilterPriceKey);
  const min = price?.min_value ?? 0;
  const max = price?.max_value ?? min;
  const selected = selectedFilters[FilterPriceKey];
  // Without a selected range the filter's defaults are worded instead.
  const values = Array.isArray(selected) ? selected.map(Number) : getDefaultPriceValues(filtersForSpaceType);
  const [low = min, high] = values;
  // A range with no upper end, or one that reaches the maximum, reads as open: with a maximum of
  // 200, 35 to 200 becomes "$35+/hr" and 20 to 150 stays "$20-$150/hr".
  return high === undefined || hasUnboundedRangeSliderMax(values, max)
    ? `$${low}+/hr`
    : `$${low}-$${high}/hr`;
};

const labelDistance: Labeller = ({ selectedFilters, filtersForSpaceType }) => {
  const distance = getFilterByKey(filtersForSpaceType, FilterDistanceKey);
  // Choice keys are texts while a selected distance may be a number, so 5 has to become "5" to be
  // found.
  const key = String(
    selectedFilters[FilterDistanceKey] ?? getDefaultDistanceValue(filtersForSpaceType) ?? '',
  );
  const isInKilometers = distance?.unit === 'km';
  // The built-in choices come first and so win over a choice of the filter with the same key. Any
  // unit other than "km", even a missing one, counts as miles.
  const choices = [...(isInKilometers ? [] : DISTANCE_FILTER_CHOICES), ...(distance?.choices ?? [])];
  const label = choices.find((choice) => choice.key === key)?.label;
  return `${label ?? `${key} ${isInKilometers ? 'km' : 'miles'}`} away`;
};

const labelMustHaves: Labeller = ({ selectedFilters, filtersForSpaceType }) => {
  const choices = [FilterMustHavesKey, FilterMustAllowsKey].flatMap(
    (key) => getFilterByKey(filtersForSpaceType, key)?.choices ?? [],
  );
  const keys = [FilterMustHavesKey, FilterMustAllowsKey].flatMap((key) => asTexts(selectedFilters[key]));
  // A key that no choice knows becomes an empty text and is then dropped, so that it does not add
  // to the "+2".
  const labels = keys.map((key) => choices.find((choice) => choice.key === key)?.label ?? '');
  return formatMultiSelectLabel(labels.filter(Boolean));
};

const labelVibes: Labeller = ({ selectedUseCases }) =>
  formatMultiSelectLabel(selectedUseCases.map(({ use_case }) => use_case.name).filter(Boolean));

/**
 * `satisfies` demands a labeller for every key with a sheet, while the `Partial` type lets the
 * toggles be looked up and find none.
 */
const LABELLERS: Partial<Record<QuickFilterKey, Labeller>> = {
  guests: labelGuests,
  price: labelPrice,
  distance: labelDistance,
  mustHaves: labelMustHaves,
  vibes: labelVibes,
} satisfies Record<QuickFilterSheetKey, Labeller>;

/** What an active pill says of its choice; the toggles always say the same. */
export function getQuickFilterLabel(
  key: QuickFilterKey,
  unselectedLabel: string,
  context: QuickFilterContext,
  isActive: boolean,
) {
  return (isActive && LABELLERS[key]?.(context)) || unselectedLabel;
}
