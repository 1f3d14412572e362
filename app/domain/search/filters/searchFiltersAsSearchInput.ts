import type { SearchInputFilter } from '@/domain/search/DynamicSearchInput';
import { FilterPriceKey } from './filterKeys';
import type { SearchFilterDefinition, SelectedFilters } from './SearchFilter';
import { sanitizeSearchFilterValue } from './sanitizeSearchFilterValue';
import { withOfferedChoices } from './withOfferedChoices';

/** The `filters` of a search: each defined filter with its selected value, else its default. */
export function searchFiltersAsSearchInput(
  selection: SelectedFilters,
  definitions: readonly SearchFilterDefinition[] | null | undefined,
): SearchInputFilter[] {
  const offered = withOfferedChoices(selection, definitions ?? []);
  return (definitions ?? []).flatMap(({ filter_key, default_value, max_value, unit }) => {
    const values = sanitizeSearchFilterValue(
      offered[filter_key] ?? default_value?.split(',').filter(Boolean),
    );
    if (values.length === 0) return [];

    if (filter_key === FilterPriceKey) {
      // An upper bound at the slider's end is no upper bound.
      return { filter_key, values: Number(values[1]) === max_value ? values.slice(0, 1) : values };
    }
    return { filter_key, values: unit ? [...values, unit] : values };
  });
}
