/*
 * Spreads the answer to a search into tracking and the stores. The order matters for the
 * categories: their records are stored first, because selecting the searched ones looks them up
 * there.
 */
import type { ListingsSearchQuery } from '@/core/graphql/generated';
import { searchStore } from '@/core/stores/searchStore';
import { useCategoryStore } from '@/domain/search/categoryStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import {
  trackFilters,
  trackLoadSearchResult,
  trackUserSubmittedSearch,
} from '@/domain/search/searchTracking';
import { selectSearchedCategories } from './selectSearchedCategories';

/** What follows from a search's first page. Later pages change none of it. */
export function completeSearch(input: DynamicSearchInput, data: ListingsSearchQuery, searchId: string) {
  const { space_types, use_cases, data: listings, all_in_pricing } = data.dynamicSearch;
  const searchInput = { input };

  trackLoadSearchResult({ searchId, data, searchInput });
  trackUserSubmittedSearch({ searchInput, searchId });
  trackFilters();

  useCategoryStore.getState().setSpaceTypes(space_types);
  useCategoryStore.getState().setUseCases(use_cases);
  selectSearchedCategories();

  const { selectedListing, setSelectedListing } = useListingSearchStore.getState();
  // Finds the selected listing again in the new results. If it was at position 4 and is now at 1,
  // the selection takes the new record and position 1. If it is gone, the index is -1, `listing`
  // is undefined and the selection is cleared.
  const position = listings.findIndex(({ id }) => id === selectedListing?.listing.id);
  const listing = listings[position];
  setSelectedListing(listing && { listing, position });

  searchStore.getState().setAllInPricing(all_in_pricing);
}
