/*
 * Turns the stored search into one plain value that quick filters can edit, and turns edited
 * guests back into counts. createQuickFilterSnapshot reads three stores at the moment of the call
 * and subscribes to none, so each use needs a fresh call. searchInputToGuestsFilterValue and
 * getCountsOf are two directions of one conversion and must agree on how a large party is told.
 */
import type { GuestsFilterValue } from 'korvane';
import { sumGuests } from '@/components/utils/sumGuests';
import type { SearchUseCase } from '@/domain/search/categories/categories';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { definitionsFor } from '@/domain/search/filters/allSearchFiltersStore';
import type { SelectedFilters } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { type GuestCounts, getGuestCounts } from '@/domain/search/guestCounts';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { getMustAllowCheckboxes } from '@/domain/search/quick-filters/mustAllow';

/**
 * Inclusive: 15 guests still give mode 'less', 16 give 'more'.
 */
const LARGE_PARTY_FROM = 16;

/** What the quick filters can change of a search, as it stands or as it is being edited. */
export type QuickFilterSnapshot = {
  selectedFilters: SelectedFilters;
  guests: GuestsFilterValue;
  selectedUseCases: SearchUseCase[];
};

export const getSlugs = (useCases: readonly SearchUseCase[]) => useCases.map(({ use_case }) => use_case.slug);

export function searchInputToGuestsFilterValue(
  input: DynamicSearchInput | undefined,
  selectedFilters: SelectedFilters,
): GuestsFilterValue {
  // The total is derived from the counts here, so that getCountsOf can later tell an edited total
  // from an untouched one.
  const counts = getGuestCounts(input);
  const totalGuests = sumGuests(counts);
  return {
    ...counts,
    totalGuests,
    mode: totalGuests >= LARGE_PARTY_FROM ? 'more' : 'less',
    ...getMustAllowCheckboxes(selectedFilters, definitionsFor(selectedFilters)),
  };
}

/** Of a large party only the total is asked for. Until that changes, the counts it came from still hold. */
export function getCountsOf({ mode, totalGuests, ...value }: GuestsFilterValue): GuestCounts {
  // With 12 adults and 6 children the total is 18. Left at 18, the counts survive; changed to 25
  // in mode 'more', they become 25 adults and nobody else.
  const counts = getGuestCounts(value);
  return mode === 'less' || totalGuests === sumGuests(counts)
    ? counts
    : { adults: totalGuests, children: 0, infants: 0, pets: 0 };
}

export function createQuickFilterSnapshot(): QuickFilterSnapshot {
  const { selectedFilters } = searchFilterStore.getState();
  const input = useListingSearchStore.getState().searchInput?.input;
  return {
    selectedFilters,
    guests: searchInputToGuestsFilterValue(input, selectedFilters),
    selectedUseCases: useCategoryStore.getState().selectedUseCases,
  };
}
