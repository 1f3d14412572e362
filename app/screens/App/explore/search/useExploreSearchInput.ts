import { useLayoutEffect, useState } from 'react';
import { searchStore, useSearchStore } from '@/core/stores/searchStore';
import { useAllSearchFiltersStore } from '@/domain/search/allSearchFiltersStore';
import { resolveEntrySpaceTypeSlug } from '@/domain/search/categoriesConstants';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { useSearchFilterStore } from '@/domain/search/searchFilterStore';
import { searchCentre } from '@/domain/search/searchPlace';
import { useExperimentSearchV2Status } from '@/domain/search/searchV2Experiment';
import { useRefreshSearchFilters } from '@/domain/search/useRefreshSearchFilters';
import { buildSearchInput } from './buildSearchInput';

/** The search that the stores stand for; nothing while something that would change it is about to arrive. */
export function useExploreSearchInput(showEntryScreen: boolean) {
  const stored = useListingSearchStore((state) => state.searchInput?.input);
  const cachedLocation = useSearchStore((state) => state.cachedLocation);
  const selectedType = useSearchFilterStore((state) => state.selectedFilters[FilterSpaceTypeKey]);
  const spaceType = showEntryScreen
    ? resolveEntrySpaceTypeSlug(stored?.space_type_slug)
    : stored?.space_type_slug;
  const definitions = useAllSearchFiltersStore((state) =>
    state.searchFiltersForSpaceType(spaceType ?? selectedType),
  );

  const { isExperimentLoading } = useExperimentSearchV2Status();
  const hasDefinitions = useAllSearchFiltersStore((state) => state.allSearchFilters.length > 0);
  const { loading } = useRefreshSearchFilters(true);

  useLayoutEffect(keepStoredInput, []);

  // Only the first search waits for the experiment: a sign-in must not cost the guest their place in the list.
  const [hasBegun, setHasBegun] = useState(false);
  if (!hasBegun && !isExperimentLoading) setHasBegun(true);

  if (!hasBegun || (loading && !hasDefinitions)) return undefined;
  return buildSearchInput({ stored, cachedLocation, spaceType, definitions });
}

/**
 * Tabs and filters only change an input that exists, so the first one is stored here. Its position is what the map
 * follows: that goes wherever the search goes, unless the guest has moved the map there.
 */
function keepStoredInput() {
  const { searchInput, setSearchInput } = useListingSearchStore.getState();
  const { cachedLocation } = searchStore.getState();
  if (!searchInput) setSearchInput({ input: buildSearchInput({ cachedLocation }) });
  followSearchCentre();

  return searchStore.subscribe((now, before) => {
    if (now.cachedLocation !== before.cachedLocation && now.placeBeforeMove === undefined)
      useListingSearchStore.getState().resetOriginalLocation();
    followSearchCentre();
  });
}

function followSearchCentre() {
  const { searchInput, originalLocation, setSearchInput } = useListingSearchStore.getState();
  if (originalLocation?.originalLatitude) return;
  setSearchInput({
    input: { ...searchInput?.input, ...searchCentre(searchStore.getState().cachedLocation) },
  });
}
