/*
 * Builds the row of pills from the stores and handles their presses. A pill either opens a sheet,
 * which is local state here, or toggles a filter, which goes through a snapshot and
 * commitDraftToStores; the subscribed stores then render the pills anew. A sheet goes through
 * three steps: opened by handleItemPress, marked by handleLeave, and removed by handleDismiss with
 * its own id.
 */
import { useState } from 'react';
import { TIC_OPTIONS } from '@/core/constants';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { definitionsFor, useDefinitionsFor } from '@/domain/search/filters/allSearchFiltersStore';
import { getFilterByKey } from '@/domain/search/filters/filterDefaults';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import type { SearchFilter, SelectedFilters } from '@/domain/search/filters/SearchFilter';
import { sanitizeSearchFilterValue } from '@/domain/search/filters/sanitizeSearchFilterValue';
import { useSearchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { getQuickFilterLabel } from '@/domain/search/quick-filters/getQuickFilterLabel';
import { isQuickFilterActive } from '@/domain/search/quick-filters/isQuickFilterActive';
import {
  hasMustAllowPetsChoice,
  togglePetFriendlyInSelectedFilters,
} from '@/domain/search/quick-filters/mustAllow';
import {
  QUICK_FILTER_DEFINITIONS,
  QUICK_FILTER_SHEET_FILTER_KEYS,
  QUICK_FILTER_TOGGLE_KEYS,
  type QuickFilterDefinition,
  type QuickFilterKey,
  type QuickFilterSheetKey,
  type QuickFilterToggleKey,
} from '@/domain/search/quick-filters/quickFilterDefinitions';
import { haptics } from '@/platform/haptics';
import { commitDraftToStores } from './commitDraftToStores';
import type { QuickFilterPillItem } from './QuickFilterPill';
import { createQuickFilterSnapshot } from './quickFilterSnapshot';

/** Each opening is a sheet of its own, so that a pill can be pressed again while the last one is leaving. */
type Opening = { id: number; activeSheetKey: QuickFilterSheetKey; isLeaving?: boolean };

/** The pills as the search stands, and the sheet that one of them has opened. */
export function useQuickFilters(histogramData?: HistogramData | null) {
  const [opening, setOpening] = useState<Opening>();
  const searchInput = useListingSearchStore((state) => state.searchInput?.input);
  const selectedFilters = useSearchFilterStore((state) => state.selectedFilters);
  const selectedUseCases = useCategoryStore((state) => state.selectedUseCases);
  // Selects a boolean, so that a new list of use cases renders the pills again only when it turns
  // empty or stops being so.
  const hasUseCases = useCategoryStore((state) => state.useCases.length > 0);
  const filtersForSpaceType = useDefinitionsFor(selectedFilters);

  // One context serves both the selected state and the label, so the two judge the same search.
  const context = { searchInput, selectedFilters, selectedUseCases, filtersForSpaceType, histogramData };
  const items: QuickFilterPillItem[] = QUICK_FILTER_DEFINITIONS.filter(({ key }) =>
    isQuickFilterOffered(key, { filters: filtersForSpaceType, hasUseCases }),
  ).map((definition) => {
    const { key, unselectedLabel } = definition;
    const isSelected = isQuickFilterActive(key, context);
    return { definition, isSelected, label: getQuickFilterLabel(key, unselectedLabel, context, isSelected) };
  });

  // Returns before any sheet state is touched when the pill is a toggle.
  function handleItemPress({ key, opensSheet }: QuickFilterDefinition) {
    haptics.trigger('impactLight', TIC_OPTIONS);
    if (!opensSheet) return pressToggle(key);
    // The updater form sees the latest opening even when two presses come before a render.
    // Pressing the pill of an open sheet returns the same object, so nothing changes. Another
    // pill, or the same one while its sheet is leaving, gets the next id: sheet 1 is followed by
    // sheet 2.
    setOpening((former) => {
      const isOpen = former?.activeSheetKey === key && !former.isLeaving;
      return isOpen ? former : { id: (former?.id ?? 0) + 1, activeSheetKey: key };
    });
  }

  return {
    items,
    opening,
    handleItemPress,
    // Marks the sheet but keeps its id and key, as it is still on screen while it goes. With no
    // opening this stays undefined.
    handleLeave: () => setOpening((latest) => latest && { ...latest, isLeaving: true }),
    // If sheet 1 reports its dismissal after sheet 2 has opened, the ids differ and sheet 2 stays.
    handleDismiss: (id: number) => setOpening((latest) => (latest?.id === id ? undefined : latest)),
  };
}

type Offer = { filters: readonly SearchFilter[]; hasUseCases: boolean };

/** A pill whose filter is missing would light up without filtering anything. */
function isQuickFilterOffered(key: QuickFilterKey, { filters, hasUseCases }: Offer) {
  // Guests are part of the search input and need no filter definition, so this pill is always
  // offered.
  if (key === 'guests') return true;
  if (key === 'vibes') return hasUseCases;
  if (key === 'petFriendly') return hasMustAllowPetsChoice(filters);
  // The sheet and toggle tables are merged for a single lookup by key. If both held a key, the
  // toggle table would win.
  const filterKeys = { ...QUICK_FILTER_SHEET_FILTER_KEYS, ...QUICK_FILTER_TOGGLE_KEYS }[key];
  // An entry may be one key or a list of keys; wrapping and flattening makes a list of either. One
  // defined filter is enough to offer the pill.
  return [filterKeys].flat().some((filterKey) => getFilterByKey(filters, filterKey));
}

/** Changes the search at once. */
function pressToggle(key: QuickFilterToggleKey) {
  // Read from the stores at the press, not from the last render, so that the toggle works on the
  // current filters.
  const snapshot = createQuickFilterSnapshot();
  const { selectedFilters } = snapshot;
  commitDraftToStores({
    ...snapshot,
    selectedFilters:
      key === 'petFriendly'
        ? togglePetFriendlyInSelectedFilters(selectedFilters, definitionsFor(selectedFilters))
        : toggle(selectedFilters, QUICK_FILTER_TOGGLE_KEYS[key]),
  });
}

function toggle(selectedFilters: SelectedFilters, filterKey: string): SelectedFilters {
  // Taking the key out makes a copy of the others, which leaves the stored object unmutated.
  const { [filterKey]: value, ...others } = selectedFilters;
  // The value is stored as a boolean but compared as text, so it has to pass through the sanitizer
  // first. Switching off removes the key instead of storing false.
  const isOn = sanitizeSearchFilterValue(value)[0] === 'true';
  return isOn ? others : { ...others, [filterKey]: true };
}
