import type { SearchFilterType } from '@/core/graphql/generated';
import type { SearchFilterDefinition, SelectedFilters } from './SearchFilter';
import { sanitizeSearchFilterValue } from './sanitizeSearchFilterValue';

const MULTISELECTS: SearchFilterType[] = ['MULTISELECT_CARDS', 'MULTISELECT_PILLS', 'MULTISELECT_VERTICAL'];

/**
 * The selection as the space type of the definitions knows it. Space types share filters, but not all choices:
 * those of another one stay stored for the way back to it, and may neither narrow this search nor count.
 */
export function withOfferedChoices(
  selection: SelectedFilters,
  definitions: readonly SearchFilterDefinition[],
): SelectedFilters {
  const offered = { ...selection };
  for (const { filter_key, type, choices } of definitions) {
    const value = selection[filter_key];
    if (value == null || !MULTISELECTS.includes(type)) continue;
    const keys = choices.map(({ key }) => key);
    offered[filter_key] = sanitizeSearchFilterValue(value).filter((key) => keys.includes(key));
  }
  return offered;
}
