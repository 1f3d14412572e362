/*
 * Turns a press on a toggle pill into a new set of filters and commits it without a sheet or
 * draft.
 */
import { togglePetFriendlyInSelectedFilters } from '@/domain/search/filters/mustAllow';
import type { QuickFilterKey } from '@/domain/search/filters/quickFilterDefinitions';
import type { SelectedFilters } from '@/domain/search/SearchFilter';
import { sanitizeSearchFilterValue } from '@/domain/search/sanitizeSearchFilterValue';
import { commitDraftToStores } from './commitDraftToStores';
import { QUICK_FILTER_TOGGLE_KEYS } from './quickFilterKeys';
import { createQuickFilterSnapshot, getDefinitions } from './quickFilterSnapshot';

function toggle(selectedFilters: SelectedFilters, filterKey: string): SelectedFilters {
  // The copy without the key is itself the "off" state, so false is never stored. A missing value
  // counts as off.
  const { [filterKey]: value, ...others } = selectedFilters;
  const isOn = sanitizeSearchFilterValue(value)[0] === 'true';
  return isOn ? others : { ...others, [filterKey]: true };
}

/** Changes the search at once. */
export function pressToggle(key: QuickFilterKey) {
  const snapshot = createQuickFilterSnapshot();
  const { selectedFilters } = snapshot;
  const filterKey = QUICK_FILTER_TOGGLE_KEYS[key];
  // Guests and use cases pass through unchanged, so the commit writes only filters. A key without
  // an entry in the toggle table is treated as pet friendly; call this for toggles only.
  commitDraftToStores({
    ...snapshot,
    selectedFilters: filterKey
      ? toggle(selectedFilters, filterKey)
      : togglePetFriendlyInSelectedFilters(selectedFilters, getDefinitions(selectedFilters)),
  });
}
