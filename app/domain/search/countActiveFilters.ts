/*
 * Adds up how far a selection departs from the defaults, going through the definitions rather than
 * the selection, so a selected key that no definition describes adds nothing. The space type and
 * unset values are dropped first, and countOf then compares each remaining value with the default
 * in the way its filter type needs.
 */
import { isDeepEqual } from '@/core/isDeepEqual';
import { FilterSpaceTypeKey } from './filterKeys';
import { areRangeSliderFilterValuesEqual } from './rangeSlider';
import type { SearchFilterDefinition, SelectedFilters, SelectedFilterValue } from './SearchFilter';
import { sanitizeSearchFilterValue } from './sanitizeSearchFilterValue';

/** How far the guest has narrowed the search: one for each changed filter, or for each choice of a list. */
export function countActiveFilters(
  selection: SelectedFilters,
  definitions: readonly SearchFilterDefinition[],
) {
  return definitions
    .filter(({ filter_key }) => filter_key !== FilterSpaceTypeKey && selection[filter_key] != null)
    .reduce((sum, definition) => sum + countOf(selection[definition.filter_key], definition), 0);
}

function countOf(value: SelectedFilterValue, { type, default_value, max_value }: SearchFilterDefinition) {
  const values = sanitizeSearchFilterValue(value);
  const defaults = default_value?.split(',') ?? [];

  switch (type) {
    case 'MULTISELECT_PILLS':
    case 'MULTISELECT_VERTICAL':
      // A list that differs from its default counts every choice, the default ones too: with the
      // default "a,b", choosing a, b and c adds 3, while an emptied list adds 0.
      return isDeepEqual(values, defaults) ? 0 : values.length;
    case 'KEYWORD_PILLS':
      return values.length;
    case 'RADIO_ICON':
    case 'RADIO_PILLS':
    case 'SELECT_VERTICAL':
    case 'SLIDER_OPTIONS':
      return value === default_value ? 0 : 1;
    case 'RANGE_SLIDER':
    case 'HISTOGRAM_RANGE_SLIDER':
      // Without a maximum, Infinity stands for the open upper end.
      return areRangeSliderFilterValuesEqual(values.map(Number), defaults.map(Number), max_value ?? Infinity)
        ? 0
        : 1;
    case 'SLIDER':
      return value === Number(default_value) ? 0 : 1;
    case 'TOGGLE':
      // A missing default compares as false, so only a toggle that is on adds 1.
      return value === (default_value === 'true') ? 0 : 1;
    default:
      // A type without a case above adds nothing, whatever its value.
      return 0;
  }
}
