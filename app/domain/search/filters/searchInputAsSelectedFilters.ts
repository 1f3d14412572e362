/*
 * Reads the string values of a search input as the typed values that the filters hold, guided by
 * the filter definitions. For each definition the entry with the same key is looked up, a trailing
 * unit is cut off, and the rest is converted by filter type. An entry that no definition matches
 * is dropped.
 */
import type { SearchInputFilter } from '@/domain/search/DynamicSearchInput';
import { FilterPriceKey } from './filterKeys';
import type { SearchFilterDefinition, SelectedFilters, SelectedFilterValue } from './SearchFilter';

const DISTANCE_UNITS = ['km', 'mi', 'miles', 'kilometers'];

/** The selection that a ready search stands for. A filter that it does not name is left to its default. */
export function searchInputAsSelectedFilters(
  filters: readonly SearchInputFilter[] | null | undefined,
  definitions: readonly SearchFilterDefinition[] | null | undefined,
): SelectedFilters {
  const selection: SelectedFilters = {};
  for (const definition of definitions ?? []) {
    const values = filters?.find(({ filter_key }) => filter_key === definition.filter_key)?.values;
    if (values?.length)
      selection[definition.filter_key] = readValue(withoutUnit(values, definition), definition);
  }
  return selection;
}

function withoutUnit(values: string[], { unit }: SearchFilterDefinition) {
  // A lone value stays even if it reads like a unit, so readValue can count on a first value:
  // ['5', 'mi'] becomes ['5'], while ['mi'] is kept.
  const endsInUnit = values.length > 1 && [unit, ...DISTANCE_UNITS].includes(values.at(-1));
  return endsInUnit ? values.slice(0, -1) : values;
}

function readValue(
  values: string[],
  { filter_key, type, max_value }: SearchFilterDefinition,
): SelectedFilterValue {
  switch (type) {
    case 'RANGE_SLIDER':
    case 'HISTOGRAM_RANGE_SLIDER': {
      const range = values.map(Number);
      // One price is a lower bound: ['100'] with a max_value of 500 becomes [100, 500], but stays
      // [100] without a maximum.
      const isOpenPrice = filter_key === FilterPriceKey && range.length === 1;
      return isOpenPrice && max_value != null ? [...range, max_value] : range;
    }
    case 'SLIDER':
      return Number(values[0]);
    case 'CHECKBOX':
    case 'TOGGLE':
      return values[0] === 'true';
    case 'CARD_SELECT_VERTICAL':
    case 'MAP':
    case 'RADIO_ICON':
    case 'RADIO_PILLS':
    case 'SELECT_VERTICAL':
    case 'SLIDER_OPTIONS':
      return values[0];
    default:
      return values;
  }
}
