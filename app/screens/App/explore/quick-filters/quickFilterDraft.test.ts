/*
 * Checks, without any component, what a sheet may change in the search. Each test seeds the
 * stores, takes a snapshot as the draft, edits it, and sends it through merge and commit as
 * applying a sheet does. The checks then cover both the selected filters and the search input, as
 * the two are written separately.
 */
import { watchEvents } from '@testing/watchEvents';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import type { SearchFilter, SelectedFilters } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import type { QuickFilterSheetKey } from '@/domain/search/quick-filters/quickFilterDefinitions';
import { commitDraftToStores } from './commitDraftToStores';
import { mergeDraftForActiveSheet, resetActiveSheetInSnapshot } from './quickFilterDraft';
import { createQuickFilterSnapshot, type QuickFilterSnapshot } from './quickFilterSnapshot';

const search_filters = [
  { filter_key: 'price', default_value: '0,300', max_value: 300 },
  { filter_key: 'distance', default_value: '30', unit: 'mi' },
  { filter_key: 'must_have', default_value: '' },
  {
    filter_key: 'must_allow',
    choices: ['pets', 'children', 'infants', 'music'].map((key) => ({ key, label: key })),
  },
] as SearchFilter[];
/**
 * 16 guests in all: 10 + 4 + 1 + 1.
 */
const party = { adults: 10, children: 4, infants: 1, pets: 1 };

const input = () => useListingSearchStore.getState().searchInput?.input;
const sent = (key: string) => input()?.filters?.find(({ filter_key }) => filter_key === key)?.values;
const selected = () => searchFilterStore.getState().selectedFilters;

/**
 * The space type is always 'pool', matching the definitions set here. Selected filters are not
 * copied into the input, so `sent` finds nothing until a commit changes a filter.
 */
function store(search: DynamicSearchInput, selectedFilters: SelectedFilters = {}) {
  useAllSearchFiltersStore.getState().setAllSearchFilters([{ space_type_slug: 'pool', search_filters }]);
  searchFilterStore.setState({ selectedFilters: { space_type: 'pool', ...selectedFilters } });
  useListingSearchStore.getState().setSearchInput({ input: search });
  useCategoryStore.getState().setSelectedUseCases([]);
  useCategoriesEntryStore.getState().clearEntryNavigation();
}

function apply(
  key: QuickFilterSheetKey,
  change: (draft: QuickFilterSnapshot) => Partial<QuickFilterSnapshot>,
) {
  const draft = createQuickFilterSnapshot();
  commitDraftToStores(mergeDraftForActiveSheet(key, { ...draft, ...change(draft) }));
}

/**
 * `deal` is no filter of the price sheet, so the merge has to drop it; the test below expects it
 * neither stored nor tracked.
 */
const applyPrice = () =>
  apply('price', ({ selectedFilters }) => ({
    selectedFilters: { ...selectedFilters, price: [40], deal: true },
  }));
const applyGuests = (guests: Partial<QuickFilterSnapshot['guests']>) =>
  apply('guests', (draft) => ({ guests: { ...draft.guests, ...guests } }));

test('the price sheet leaves a large party, its pets and what it must be allowed as they are', () => {
  store({ ...party, date: '2031-07-04' }, { must_allow: ['children'] });
  const events = watchEvents();
  applyPrice();

  expect(input()).toMatchObject({ ...party, date: '2031-07-04' });
  expect(selected()).toEqual({ space_type: 'pool', must_allow: ['children'], price: [40] });
  expect([sent('price'), sent('must_allow')]).toEqual([['40'], ['children']]);
  // `must_allow` is sent again with the price but did not change, so only the price is tracked.
  expect(events.mock.calls).toEqual([
    ['userUpdatedFilters', { updatedFilterName: 'price', updatedFilterValue: ['40'] }],
  ]);
});

// The total of 20 replaces all four counts with 20 adults. The checkbox adds 'pets' and leaves the
// counts. In the third case the mode is 'less', where checkboxes are ignored, so only the pets
// count changes although the box is set.
test.each([
  ['a total', { totalGuests: 20 }, { adults: 20, children: 0, infants: 0, pets: 0 }, undefined],
  ['a checkbox', { mustAllowPets: true }, party, ['pets']],
  ['a count', { mode: 'less', pets: 0, mustAllowPets: true } as const, { ...party, pets: 0 }, undefined],
  ['nothing', {}, party, undefined],
])('of a party of 16, changing %s sends what was changed', (_, change, counts, mustAllow) => {
  store(party);
  applyGuests(change);
  expect(input()).toMatchObject(counts);
  expect(sent('must_allow')).toEqual(mustAllow);
});

test('an unchanged sheet sends no new search', () => {
  store({ adults: 3 });
  const before = input();
  apply('mustHaves', () => ({}));
  // The same object, not just an equal one: nothing was written.
  expect(input()).toBe(before);
});

// The second column is what must remain. Clearing guests keeps 'music', which neither checkbox
// stands for, and returns the counts to their defaults. "mustHaves" takes `must_allow` and
// `must_have` together, and "price" takes only the price.
test.each<[QuickFilterSheetKey, SelectedFilters, DynamicSearchInput]>([
  ['guests', { must_allow: ['music'], must_have: ['wifi'], price: [9] }, { adults: 2, pets: 0 }],
  ['mustHaves', { price: [9] }, party],
  ['price', { must_allow: ['pets', 'music', 'children'], must_have: ['wifi'] }, party],
])('clearing the sheet "%s" takes back its own choices alone', (key, left, counts) => {
  store(party, { must_allow: ['pets', 'music', 'children'], must_have: ['wifi'], price: [9] });
  const cleared = resetActiveSheetInSnapshot(key);
  // Resetting only builds a snapshot; the stores change when it is applied.
  expect(input()).toEqual(party);
  apply(key, () => cleared);
  expect(selected()).toEqual({ space_type: 'pool', ...left });
  expect(input()).toMatchObject(counts);
});
