/*
 * Compares a finished snapshot with what the stores hold now and writes the parts that differ:
 * filters, use cases and guest counts. Filters and use cases also have stores of their own, which
 * are written first; the changes to the search input are gathered and set in one call at the end.
 * Both an applied sheet and a pressed toggle end here.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { isDeepEqual } from '@/core/isDeepEqual';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { definitionsFor } from '@/domain/search/filters/allSearchFiltersStore';
import type { SelectedFilters } from '@/domain/search/filters/SearchFilter';
import { sanitizeSearchFilterValue } from '@/domain/search/filters/sanitizeSearchFilterValue';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { searchFiltersAsSearchInput } from '@/domain/search/filters/searchFiltersAsSearchInput';
import { type SearchInputChange, useListingSearchStore } from '@/domain/search/listingSearchStore';
import {
  createQuickFilterSnapshot,
  getCountsOf,
  getSlugs,
  type QuickFilterSnapshot,
} from './quickFilterSnapshot';

/**
 * Makes the draft the search. Only what differs is written, since the stores can hold more than a snapshot
 * tells.
 */
export function commitDraftToStores({ selectedFilters, guests, selectedUseCases }: QuickFilterSnapshot) {
  // Read before any write, since the later comparisons and the tracking need the old values.
  const before = createQuickFilterSnapshot();
  const changes: SearchInputChange[] = [];

  if (!isDeepEqual(selectedFilters, before.selectedFilters)) {
    searchFilterStore.getState().setSelectedFilters(selectedFilters);
    const filters = searchFiltersAsSearchInput(selectedFilters, definitionsFor(selectedFilters));
    changes.push({ key: 'filters', value: filters });
    trackFilters(before.selectedFilters, selectedFilters);
  }

  // Only slugs count: an entry with the same slug but another listing count is no change.
  if (!isDeepEqual(getSlugs(selectedUseCases), getSlugs(before.selectedUseCases))) {
    useCategoryStore.getState().setSelectedUseCases(selectedUseCases);
    changes.push({ key: 'use_case_slugs', value: getSlugs(selectedUseCases) });
    // A collection's title must not stay over the results of another search.
    useCategoriesEntryStore.getState().setSelectedCollection(undefined);
  }

  // Compares the counts alone, so a changed checkbox doesn't rewrite them. All four are sent
  // together, because a total of 20 becomes 20 adults and must set the other three to 0.
  const counts = getCountsOf(guests);
  if (!isDeepEqual(counts, getCountsOf(before.guests))) {
    changes.push(
      { key: 'adults', value: counts.adults },
      { key: 'children', value: counts.children },
      { key: 'infants', value: counts.infants },
      { key: 'pets', value: counts.pets },
    );
  }

  // Leaves the search input the same object, so an unchanged sheet starts no new search.
  if (changes.length === 0) return;
  useListingSearchStore.getState().setMultipleSearchInput(changes);
  // Also without any filter left, the guest stays with the listings.
  useCategoriesEntryStore.getState().setHasAppliedDiscoverySearch(true);
}

function trackFilters(before: SelectedFilters, after: SelectedFilters) {
  // Goes through the keys of both sides, so a removed filter is reported too: from { price: [20,
  // 90] } to {} the key 'price' is still visited.
  for (const key of new Set([...Object.keys(before), ...Object.keys(after)])) {
    const updatedFilterValue = sanitizeSearchFilterValue(after[key]);
    if (!isDeepEqual(updatedFilterValue, sanitizeSearchFilterValue(before[key])))
      SegmentService.client?.userUpdatedFilters({ updatedFilterName: key, updatedFilterValue });
  }
}
