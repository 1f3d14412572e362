import { useLayoutEffect, useState } from 'react';
import { type CachedLocation, searchStore, useSearchStore } from '@/core/stores/searchStore';
import { resolveEntrySpaceTypeSlug, SEARCH_PAGE_SIZE } from '@/domain/search/categories/categoriesConstants';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { endMapMove } from '@/domain/search/default-search/mapStart';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import type { SearchFilterDefinition } from '@/domain/search/filters/SearchFilter';
import { searchFiltersAsSearchInput } from '@/domain/search/filters/searchFiltersAsSearchInput';
import { useRefreshSearchFilters } from '@/domain/search/filters/useRefreshSearchFilters';
import { getGuestCounts } from '@/domain/search/guestCounts';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { withoutPastDays } from '@/domain/search/searchDates';
import { searchCentre } from '@/domain/search/searchPlace';
import { useExperimentSearchV2Status } from '@/domain/search/searchV2Experiment';
import { useEachDay } from '@/domain/search/useEachDay';

/**
 * The search as the stores describe it, or nothing while something that would change it is about to arrive.
 */
export function useExploreSearchInput(showEntryScreen: boolean) {
  const stored = useListingSearchStore((state) => state.searchInput?.input);
  const cachedLocation = useSearchStore((state) => state.cachedLocation);
  const spaceType = showEntryScreen
    ? resolveEntrySpaceTypeSlug(stored?.space_type_slug)
    : stored?.space_type_slug;
  const definitions = useAllSearchFiltersStore((state) => state.searchFiltersForSpaceType(spaceType));

  const { isExperimentLoading } = useExperimentSearchV2Status();
  const hasDefinitions = useAllSearchFiltersStore((state) => state.allSearchFilters.length > 0);
  const { loading } = useRefreshSearchFilters(true);

  useLayoutEffect(keepStoredInput, []);
  useEachDay(useListingSearchStore.getState().dropPastDays);

  // Only the first search waits for the experiment: a sign-in must not cost the guest their place in the list.
  const [hasBegun, setHasBegun] = useState(false);
  if (!hasBegun && !isExperimentLoading) setHasBegun(true);

  if (!hasBegun || (loading && !hasDefinitions)) return undefined;
  return buildSearchInput({ stored, cachedLocation, spaceType, definitions });
}

/**
 * Tabs and filters only change a stored input, so the first one is stored here. The map follows its position,
 * which goes wherever the search goes, unless the guest has moved the map.
 */
function keepStoredInput() {
  const { searchInput, setSearchInput } = useListingSearchStore.getState();
  const { cachedLocation } = searchStore.getState();
  if (!searchInput) setSearchInput({ input: buildSearchInput({ cachedLocation }) });
  followSearchCentre();

  return searchStore.subscribe((now, before) => {
    if (now.cachedLocation === before.cachedLocation) return;
    if (now.placeBeforeMove === undefined) endMapMove();
    followSearchCentre();
  });
}

function followSearchCentre() {
  const { originalLocation, setMultipleSearchInput } = useListingSearchStore.getState();
  if (originalLocation?.originalLatitude) return;
  const { latitude, longitude } = searchCentre(searchStore.getState().cachedLocation);
  setMultipleSearchInput([
    { key: 'latitude', value: latitude },
    { key: 'longitude', value: longitude },
  ]);
}

type Sources = {
  stored?: DynamicSearchInput;
  cachedLocation: CachedLocation | null;
  spaceType?: string;
  /** Their defaults are sent while the stored input has no filters. */
  definitions?: readonly SearchFilterDefinition[];
};

/** Picks its fields by name: other screens leave keys in the stored input that the server would refuse. */
function buildSearchInput({ stored = {}, cachedLocation, spaceType, definitions }: Sources) {
  const { date, flexibleStartDate, flexibleEndDate } = withoutPastDays(stored);
  const input: DynamicSearchInput = {
    ...getGuestCounts(stored),
    first: SEARCH_PAGE_SIZE,
    ...searchCentre(cachedLocation),
    page: 1,
    filters: stored.filters ?? (definitions && searchFiltersAsSearchInput({}, definitions)),
    space_type_slug: spaceType,
    use_case_slugs: stored.use_case_slugs,
    date: flexibleStartDate ? undefined : date,
    start_time: stored.start_time,
    end_time: stored.end_time,
    flexibleStartDate,
    flexibleEndDate,
    flexibleDuration: stored.flexibleDuration,
    flexibleStartRangeHours: stored.flexibleStartRangeHours,
    weekend: stored.weekend,
    optInSearchV2: true,
  };
  return Object.fromEntries(Object.entries(input).filter(([, value]) => value != null)) as DynamicSearchInput;
}
