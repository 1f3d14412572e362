/*
 * Works out which snapshot an open sheet stands for, without writing to a store. Both the merge
 * and the reset start from the stores as they are at the call and replace only what belongs to the
 * active sheet, so a change made elsewhere in the meantime survives. The merged result feeds the
 * preview for the count as well as the commit, which keeps the two in step.
 */
import type { GuestsFilterValue } from 'korvane';
import { sumGuests } from '@/components/utils/sumGuests';
import { isDeepEqual } from '@/core/isDeepEqual';
import { DEFAULT_GUEST_COUNTS } from '@/domain/search/categories/categoriesConstants';
import type { QuickFilterPreview } from '@/domain/search/count/QuickFilterPreview';
import { definitionsFor } from '@/domain/search/filters/allSearchFiltersStore';
import type { SelectedFilters } from '@/domain/search/filters/SearchFilter';
import {
  getMustAllowCheckboxes,
  syncMustAllowCheckboxesToSelectedFilters,
} from '@/domain/search/quick-filters/mustAllow';
import {
  QUICK_FILTER_SHEET_FILTER_KEYS,
  type QuickFilterSheetKey,
} from '@/domain/search/quick-filters/quickFilterDefinitions';
import {
  createQuickFilterSnapshot,
  getCountsOf,
  getSlugs,
  type QuickFilterSnapshot,
} from './quickFilterSnapshot';

const NO_CHECKBOXES = { mustAllowPets: false, mustAllowChildren: false };

/**
 * With the mode 'less', `withCheckboxes` leaves the filters alone, so a reset has to switch the
 * checkbox choices off itself.
 */
const NO_GUESTS_CHOSEN: GuestsFilterValue = {
  mode: 'less',
  ...DEFAULT_GUEST_COUNTS,
  totalGuests: sumGuests(DEFAULT_GUEST_COUNTS),
  ...NO_CHECKBOXES,
};

/** The checkboxes stand for several choices each, so they are written only when one was changed. */
function withCheckboxes(selectedFilters: SelectedFilters, guests: GuestsFilterValue) {
  const definitions = definitionsFor(selectedFilters);
  const { mode, mustAllowPets, mustAllowChildren } = guests;
  const checkboxes = { mustAllowPets, mustAllowChildren };
  const isSame = isDeepEqual(checkboxes, getMustAllowCheckboxes(selectedFilters, definitions));
  // Checkboxes have no say in the mode 'less', and without definitions there are no choices to map
  // them to. Unchanged boxes must not rewrite a finer choice made elsewhere.
  return mode === 'less' || definitions.length === 0 || isSame
    ? selectedFilters
    : syncMustAllowCheckboxesToSelectedFilters(selectedFilters, checkboxes, definitions);
}

/** The latest search, with the part that the open sheet is about taken from the draft. */
export function mergeDraftForActiveSheet(
  activeKey: QuickFilterSheetKey,
  draft: QuickFilterSnapshot,
): QuickFilterSnapshot {
  const current = createQuickFilterSnapshot();
  if (activeKey === 'vibes') return { ...current, selectedUseCases: draft.selectedUseCases };

  // A copy, because the loop deletes keys and must not touch the store's own object.
  const selectedFilters = { ...current.selectedFilters };
  for (const key of QUICK_FILTER_SHEET_FILTER_KEYS[activeKey]) {
    // A missing key and an empty value differ: with a stored price of [9], a draft without `price`
    // keeps it, while { price: undefined } deletes it.
    if (!(key in draft.selectedFilters)) continue;
    const value = draft.selectedFilters[key];
    if (value == null) delete selectedFilters[key];
    else selectedFilters[key] = value;
  }
  // The checkboxes come last, on top of the merged filters, or the loop would overwrite their
  // choices.
  return activeKey === 'guests'
    ? { ...current, guests: draft.guests, selectedFilters: withCheckboxes(selectedFilters, draft.guests) }
    : { ...current, selectedFilters };
}

/** The latest search, with the sheet's own choices taken back. */
export function resetActiveSheetInSnapshot(activeKey: QuickFilterSheetKey): QuickFilterSnapshot {
  const current = createQuickFilterSnapshot();
  if (activeKey === 'vibes') return { ...current, selectedUseCases: [] };

  // Named without a value: what a draft does not name at all stays in the search.
  const cleared = Object.fromEntries(
    QUICK_FILTER_SHEET_FILTER_KEYS[activeKey].map((key) => [key, undefined]),
  );
  if (activeKey !== 'guests')
    return { ...current, selectedFilters: { ...current.selectedFilters, ...cleared } };

  const definitions = definitionsFor(current.selectedFilters);
  const others = syncMustAllowCheckboxesToSelectedFilters(
    current.selectedFilters,
    NO_CHECKBOXES,
    definitions,
  );
  // `others` must come second. From ['pets', 'music', 'children'] it keeps ['music'], which has to
  // win over the undefined in `cleared`; a key that `others` lacks stays undefined and is deleted
  // in the merge.
  return { ...current, guests: NO_GUESTS_CHOSEN, selectedFilters: { ...cleared, ...others } };
}

/**
 * Expects a merged draft, so that the count is made for the same search that applying would set.
 */
export const buildPreviewFromDraft = (draft: QuickFilterSnapshot): QuickFilterPreview => ({
  selectedFilters: draft.selectedFilters,
  useCaseSlugs: getSlugs(draft.selectedUseCases),
  ...getCountsOf(draft.guests),
});
