/*
 * Runs `setSearchSpaceType` on the real stores and compares the whole search input afterwards.
 * Each case starts from a pool search with definitions for tennis alone, so a move to tennis can
 * rebuild the filters while a move to boat cannot.
 */
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { setSearchSpaceType } from './setSearchSpaceType';

const filter = (filter_key: string): SearchFilter => ({
  id: filter_key,
  filter_key,
  label: filter_key,
  type: 'RADIO_PILLS',
  choices: [],
});
/**
 * Selected filters are a plain map, but the search input wants a list with each value in an array.
 */
const sent = (filters: Record<string, string>) =>
  Object.entries(filters).map(([filter_key, value]) => ({ filter_key, values: [value] }));

/**
 * Tennis defines no `pool_type`, so that one falls away, while `space_type` takes the new slug.
 */
const OF_POOLS = { privacy: 'secluded', space_type: 'pool', pool_type: 'infinity' };

test.each([
  ['rebuilds stored filters', 'tennis', sent(OF_POOLS), sent({ privacy: 'secluded', space_type: 'tennis' })],
  ['leaves an input without filters to the defaults', 'tennis', undefined, undefined],
  ['drops the filters that it has no definitions to rebuild from', 'boat', sent(OF_POOLS), undefined],
])('another space type %s', (_, slug, before, after) => {
  useAllSearchFiltersStore
    .getState()
    .setAllSearchFilters([
      { space_type_slug: 'tennis', search_filters: ['privacy', 'space_type'].map(filter) },
    ]);
  searchFilterStore.setState({ selectedFilters: OF_POOLS });
  useListingSearchStore.getState().setSearchInput({ input: { space_type_slug: 'pool', filters: before } });

  setSearchSpaceType(slug);

  expect(useListingSearchStore.getState().searchInput?.input).toEqual({
    space_type_slug: slug,
    filters: after,
  });
});
