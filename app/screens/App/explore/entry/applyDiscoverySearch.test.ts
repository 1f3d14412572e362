/*
 * Checks that applying a suggested search leaves the search input, the selected filters and the
 * category store in agreement. Each case first fills the real stores with an older search for
 * pools, then applies a new one and compares all three. What remains of the older search would
 * therefore show up as a failure.
 */
import { searchStore } from '@/core/stores/searchStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { applyDiscoverySearch } from './applyDiscoverySearch';

/**
 * The index becomes the id, so pool is 0 and tennis is 1.
 */
const [pool, tennis] = ['pool', 'tennis'].map((slug, id) => ({
  space_type: { id, slug, name: slug },
  listing_count: 1,
}));
const night = { use_case: { id: 1, slug: 'night', name: 'Night' }, listing_count: 1 };
/**
 * The type decides the shape of a selection: the pills give a list, ['clay'], while the space type
 * is a single string. The cast allows definitions with just the two fields needed here.
 */
const definitions = [
  { filter_key: 'space_type', type: 'RADIO_ICON' },
  { filter_key: 'surface', type: 'MULTISELECT_PILLS' },
] as SearchFilter[];
/**
 * Written without type names. The first case adds them to its search and expects them to be gone
 * from the input.
 */
const filters = [
  { filter_key: 'space_type', values: ['tennis'] },
  { filter_key: 'surface', values: ['clay'] },
];
/**
 * Expected in each case, whatever position the search brings: the second case sends latitude 1 and
 * a null longitude, and still ends up at the guest's place.
 */
const always = { latitude: 30.3, longitude: -97.7, optInSearchV2: true };

// The first case also tells null from zero: infants is null and disappears, while pets is 0 and
// stays. In the last, 'wedding' matches no listed use case, so nothing is selected, yet the slug
// remains in the input.
test.each([
  {
    name: 'a space type that only a filter names is chosen everywhere, with filters and use cases of its own',
    search: {
      __typename: 'DiscoverySearchInput',
      adults: 4,
      pets: 0,
      infants: null,
      space_type_slug: null,
      use_case_slugs: ['night'],
      filters: filters.map((filter) => ({ __typename: 'DiscoverySearchFilter', ...filter })),
    },
    input: { adults: 4, pets: 0, space_type_slug: 'tennis', use_case_slugs: ['night'], filters },
    selection: { space_type: 'tennis', surface: ['clay'] },
    category: tennis,
    useCases: [night],
  },
  {
    name: "a single use case becomes a list, and the position is the guest's",
    search: { space_type_slug: 'pool', use_case_slug: 'night', latitude: 1, longitude: null, filters: [] },
    input: { space_type_slug: 'pool', use_case_slug: 'night', use_case_slugs: ['night'] },
    selection: { space_type: 'pool' },
    category: pool,
    useCases: [night],
  },
  {
    name: 'a search of all spaces clears the category, and keeps a use case that is not listed',
    search: { use_case_slugs: ['wedding'] },
    input: { use_case_slugs: ['wedding'] },
    selection: {},
    category: undefined,
    useCases: [],
  },
])('$name', ({ search, input, selection, category, useCases }) => {
  searchStore.getState().setCachedLocation({ currentLatitude: 30.3, currentLongitude: -97.7 });
  useAllSearchFiltersStore.setState({
    allSearchFilters: [{ space_type_slug: 'tennis', search_filters: definitions }],
  });
  // Starts with pool and night chosen, so that a case expecting another category, or no use case,
  // has something to replace. The filter drops the undefined that destructuring an array may allow
  // for.
  useCategoryStore.setState({
    spaceTypes: [pool, tennis].filter((each) => !!each),
    selectedSpaceType: pool,
    useCases: [night],
    selectedUseCases: [night],
  });
  // The deal filter is in none of the expected selections, which shows that the old selection is
  // replaced and not merged.
  searchFilterStore.setState({ selectedFilters: { space_type: 'pool', deal: true } });
  useListingSearchStore.getState().setSearchInput({ input: { space_type_slug: 'pool' } });

  applyDiscoverySearch(search);

  // toEqual treats an undefined property like a missing one, so inputs may carry filters or
  // use_case_slugs as undefined where the case leaves them out.
  expect(useListingSearchStore.getState().searchInput?.input).toEqual({ ...input, ...always });
  expect(searchFilterStore.getState().selectedFilters).toEqual(selection);
  expect(useCategoryStore.getState()).toMatchObject({
    selectedSpaceType: category,
    selectedUseCases: useCases,
  });
});
