/*
 * Decides whether a pill has anything to act on, given the filters and use cases at hand.
 */
import { getFilterByKey } from '@/domain/search/filters/filterDefaults';
import { hasMustAllowPetsChoice } from '@/domain/search/filters/mustAllow';
import type { QuickFilterKey } from '@/domain/search/filters/quickFilterDefinitions';
import type { SearchFilter } from '@/domain/search/SearchFilter';
import { QUICK_FILTER_SHEET_FILTER_KEYS, QUICK_FILTER_TOGGLE_KEYS } from './quickFilterKeys';

type Offer = { filters: readonly SearchFilter[]; hasUseCases: boolean };

/** Without its filter a pill would light up, and nothing be filtered. */
export function isQuickFilterOffered(key: QuickFilterKey, { filters, hasUseCases }: Offer) {
  // Guest counts are fields of the search itself and depend on no filter.
  if (key === 'guests') return true;
  if (key === 'vibes') return hasUseCases;
  if (key === 'petFriendly') return hasMustAllowPetsChoice(filters);
  // A sheet can cover several filters, a toggle has one.
  const keys = QUICK_FILTER_SHEET_FILTER_KEYS[key] ?? [QUICK_FILTER_TOGGLE_KEYS[key] ?? ''];
  // One existing filter is enough for a sheet's pill.
  return keys.some((filterKey) => getFilterByKey(filters, filterKey));
}
