/*
 * Holds what differs between the search generations on this screen: which filters are listed and
 * which sections are tinted.
 */
import type { SearchFilterType } from '@/core/graphql/generated';
import { FilterInstantBookKey, FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';

/**
 * The kinds shown outside `v2`; a filter of another type is left out there.
 */
const OLDER_KINDS: readonly SearchFilterType[] = [
  'KEYWORD_PILLS',
  'MULTISELECT_PILLS',
  'MULTISELECT_VERTICAL',
  'RADIO_ICON',
  'RADIO_PILLS',
  'RANGE_SLIDER',
  'SELECT_VERTICAL',
  'SLIDER',
  'SLIDER_OPTIONS',
  'TOGGLE',
];

export const getShownFilters = (generation: SearchGeneration, filters: SearchFilter[]) =>
  generation === 'v2' ? filters : filters.filter(({ type }) => OLDER_KINDS.includes(type));

/** A tinted section carries its icon on a disc in the space type's colour. */
export function isTinted(
  generation: SearchGeneration,
  filters: SearchFilter[],
  index: number,
  spaceType?: string,
) {
  // In `v2` the position and the space type don't matter.
  if (generation === 'v2') return filters[index]?.filter_key !== FilterInstantBookKey;
  // Only sections after the space type filter are tinted: with that filter at 0, tinting starts at
  // 1. If it is absent, `findIndex` gives -1 and every section qualifies.
  return !!spaceType && index > filters.findIndex(({ filter_key }) => filter_key === FilterSpaceTypeKey);
}
