/*
 * Renders the hook against the real stores and checks what makes the entry screen go and come
 * back. Every test starts from the experiment switched on and a search at its defaults, then
 * changes one store or more and reads the answer again. Changes made after rendering run inside
 * act, so that the hook has rendered again before the next expectation.
 */
import { act, renderHook } from '@testing-library/react-native';
import { userStore } from '@/core/stores/userStore';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import type { DiscoveryCollection } from '@/domain/search/discovery';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { resetSearchToDefault } from './resetSearchToDefault';
import { useShouldShowCategoriesEntryScreen } from './useShouldShowCategoriesEntryScreen';

const search = (input: DynamicSearchInput) => useListingSearchStore.getState().setSearchInput({ input });
/**
 * Taken once for its actions; the state values in it are not read.
 */
const entry = useCategoriesEntryStore.getState();

beforeEach(() => {
  userStore.getState().setUserExperimentGroups({ search_v2_group: true });
  useAllSearchFiltersStore.getState().reset();
  // The reset below keeps the place and the space type, so those left by an earlier test have to
  // be emptied first.
  search({});
  resetSearchToDefault();
});

// Each row makes a single change through one store, so a row fails if the hook stops taking that
// source into account.
test.each([
  ['a collection', () => entry.setSelectedCollection({} as DiscoveryCollection)],
  ['a shortcut', () => entry.setHasAppliedDiscoverySearch(true)],
  ['a use case', () => search({ use_case_slugs: ['party'] })],
  ['a weekend', () => search({ weekend: 'next_weekend' })],
  ['a loose start', () => search({ flexibleStartRangeHours: 1 })],
  ['a larger party', () => search({ adults: 3 })],
  ['a quick filter', () => searchFilterStore.getState().updateSingleFilter('deal', true)],
])('%s leaves the entry screen, and a reset brings it back', (_, change) => {
  const { result } = renderHook(useShouldShowCategoriesEntryScreen);

  act(change);
  expect(result.current).toBe(false);
  act(resetSearchToDefault);
  expect(result.current).toBe(true);
});

test('another place and space type keep it, but only in the experiment', () => {
  // A range of 0 hours is falsy and counts as not set, unlike the 1 in the table above.
  search({ latitude: 30, longitude: -97, space_type_slug: 'tennis', flexibleStartRangeHours: 0 });
  const { result } = renderHook(useShouldShowCategoriesEntryScreen);
  expect(result.current).toBe(true);

  // The search itself is still the default here; leaving the experiment group is enough to turn
  // the answer.
  act(() => userStore.getState().setUserExperimentGroups({}));
  expect(result.current).toBe(false);
});

test('a filter that no pill shows leaves it too, but not one that is switched on and off again', () => {
  const search_filters = [
    { filter_key: 'top_rated', type: 'CHECKBOX', default_value: 'false' } as SearchFilter,
    {
      filter_key: 'price',
      type: 'HISTOGRAM_RANGE_SLIDER',
      default_value: '0,300',
      max_value: 300,
    } as SearchFilter,
  ];
  useAllSearchFiltersStore.getState().setAllSearchFilters([{ space_type_slug: 'pool', search_filters }]);
  const { result } = renderHook(useShouldShowCategoriesEntryScreen);
  const select = (value: boolean) =>
    act(() => searchFilterStore.getState().updateSingleFilter('top_rated', value));

  select(true);
  expect(result.current).toBe(false);
  // This leaves false in the selection instead of removing the key, and the comparison with the
  // defaults has to disregard it.
  select(false);
  // Only the lower end is given. With a maximum of 300 it has to ask for no more than the default
  // "0,300" does.
  act(() => searchFilterStore.getState().updateSingleFilter('price', [0]));
  expect(result.current).toBe(true);
});

test('definitions that arrive later can show a selection to be the default', () => {
  searchFilterStore.getState().updateSingleFilter('distance', '30');
  const { result } = renderHook(useShouldShowCategoriesEntryScreen);
  // No definition is loaded yet, so nothing marks '30' as the default distance.
  expect(result.current).toBe(false);

  const search_filters = [{ filter_key: 'distance', default_value: '30' } as SearchFilter];
  // Only the definitions change here, neither the selection nor the search. The answer can turn
  // only if the hook also listens to the store of definitions.
  act(() =>
    useAllSearchFiltersStore.getState().setAllSearchFilters([{ space_type_slug: 'pool', search_filters }]),
  );
  expect(result.current).toBe(true);
});
