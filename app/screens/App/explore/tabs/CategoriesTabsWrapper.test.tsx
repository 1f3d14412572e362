/*
 * Checks that the tabs, the filters and the search agree on the category after presses, links and
 * search answers. prepare brings the shared stores to a known state, the wrapper is rendered, and
 * answerSearch then plays the arrival of the categories. A link has to be stored before the
 * render, since the tests are about one that waits for the answer. The later tests turn the
 * experiment on to reach the entry form and the quick filters.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, screen, userEvent } from '@testing-library/react-native';
import { ExperimentGroups } from '@/core/flags/experiments';
import { userStore } from '@/core/stores/userStore';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { selectSearchedCategories } from '../search/selectSearchedCategories';
import { CategoriesTabsWrapper } from './CategoriesTabsWrapper';

/**
 * The ids follow the order of the entries, from 0 for tennis to 3 for nivlo. The category named
 * Homes reads Mansions on its tab, so the tests look it up by that label and compare it by the
 * slug home.
 */
const spaceTypes = Object.entries({ tennis: 'Tennis', pool: 'Pools', home: 'Homes', nivlo: 'Nivlo' }).map(
  ([slug, name], id) => ({ space_type: { id, slug, name }, listing_count: 3 }),
);
const party = { use_case: { id: 1, slug: 'party', name: 'Party' }, listing_count: 2 };
const night = { use_case: { id: 2, slug: 'night', name: 'Night' }, listing_count: 1 };
const collection = { title: 'Warm water', search_input: {} };

/**
 * This and input are called anew at each use, because a state object kept from before a press
 * would not show what the press changed.
 */
const categories = useCategoryStore.getState;
const input = () => useListingSearchStore.getState().searchInput?.input;
const tab = (name: string) => screen.getByRole('tab', { name });
const chip = (name: string) => screen.getByRole('checkbox', { name });
/** The category as the tabs, the filters and the search each have it. */
const chosen = () => [
  categories().selectedSpaceType?.space_type.slug,
  searchFilterStore.getState().selectedFilters.space_type,
  input()?.space_type_slug,
];
/**
 * Without a slug it gives three undefined values, which is what a cleared category must look like
 * in each place.
 */
const everywhere = (slug?: string) => [slug, slug, slug];

/**
 * The stores outlive a single test, so what an earlier one left has to be overwritten here. The
 * one slug from the search also goes to the selected category and the filters, so a test starts
 * with the three in agreement.
 */
function prepare({ isExperiment = false, search = {} as DynamicSearchInput } = {}) {
  useAllSearchFiltersStore.getState().reset();
  useCategoriesEntryStore.getState().clearEntryNavigation();
  useListingSearchStore.getState().setSearchInput({ input: search });
  categories().setSelectedSpaceType(
    spaceTypes.find((each) => each.space_type.slug === search.space_type_slug),
  );
  categories().setSelectedUseCases();
  searchFilterStore.setState({ selectedFilters: { space_type: search.space_type_slug } });
  userStore.getState().setUserExperimentGroups({ [ExperimentGroups.SearchFiltersOn]: isExperiment });
}

/**
 * The lists are stored before the searched categories are selected, and act lets the resulting
 * effects settle before the test goes on.
 */
const answerSearch = () =>
  act(async () => {
    categories().setSpaceTypes(spaceTypes);
    categories().setUseCases([party, night]);
    selectSearchedCategories();
  });

test('a category makes room for its use cases, and a second press clears both', async () => {
  prepare();
  await renderWithApp(<CategoriesTabsWrapper />);
  await answerSearch();
  const events = watchEvents();
  expect(tab('All')).toBeSelected();
  expect(screen.getAllByText('NEW')).toHaveLength(1);

  await userEvent.press(tab('Mansions'));
  // The other tabs are still mounted but hidden from accessibility, so a query by role finds just
  // the folded one.
  expect(screen.getAllByRole('tab')).toEqual([tab('Mansions')]);
  await userEvent.press(chip('Night'));
  expect(chip('Night')).toBeChecked();
  expect(chosen()).toEqual(everywhere('home'));
  expect(input()?.use_case_slugs).toEqual(['night']);

  // A newer answer without Night must not take away a use case that the guest has chosen.
  await act(async () => categories().setUseCases([party]));
  expect(chip('Night')).toBeChecked();

  await userEvent.press(tab('Mansions'));
  // The four categories and the tab for all spaces are back.
  expect(screen.getAllByRole('tab')).toHaveLength(5);
  expect(chosen()).toEqual(everywhere());
  expect([input()?.use_case_slugs, categories().selectedUseCases]).toEqual([undefined, []]);
  // Clearing is reported under the name none, and the press on the use case adds no event to this
  // list.
  expect(events.mock.calls).toEqual([
    ['userPressedCategoryTab', { isListView: true, tabName: 'home' }],
    ['userPressedCategoryTab', { isListView: true, tabName: 'none' }],
  ]);
});

// Use cases and the collection go when the link replaces one category with another. A search
// without a category keeps its use cases but loses the collection. A link to the category already
// searched, to all spaces or to an unknown slug changes nothing, yet is still used up.
test.each([
  { link: 'tennis', from: 'pool', to: 'tennis', useCases: undefined, header: undefined },
  { link: 'tennis', from: undefined, to: 'tennis', useCases: ['party'], header: undefined },
  { link: 'pool', from: 'pool', to: 'pool', useCases: ['party'], header: collection },
  { link: 'all', from: 'pool', to: 'pool', useCases: ['party'], header: collection },
  { link: 'moon', from: 'pool', to: 'pool', useCases: ['party'], header: collection },
])('a link to $link leads a search for $from to $to', async ({ link, from, to, useCases, header }) => {
  prepare({ search: { space_type_slug: from, use_case_slugs: ['party'] } });
  useCategoriesEntryStore.getState().setSelectedCollection(collection);
  categories().setDeepLinkSpaceType(link);
  await renderWithApp(<CategoriesTabsWrapper />);
  await answerSearch();

  expect(chosen()).toEqual(everywhere(to));
  expect(input()?.use_case_slugs).toEqual(useCases);
  expect(useCategoriesEntryStore.getState().selectedCollection).toBe(header);
  expect(categories().deepLinkSpaceType).toBeUndefined();
});

test('picking a use case ends the collection that was shown', async () => {
  prepare({ search: { space_type_slug: 'pool' } });
  useCategoriesEntryStore.setState({ selectedCollection: collection, hasAppliedDiscoverySearch: true });
  await renderWithApp(<CategoriesTabsWrapper />);
  await answerSearch();

  await userEvent.press(await screen.findByRole('checkbox', { name: 'Party' }));
  // The collection goes alone: the discovery search still counts as applied.
  expect(useCategoriesEntryStore.getState()).toMatchObject({
    selectedCollection: undefined,
    hasAppliedDiscoverySearch: true,
  });
});

test('the entry form starts on the category that a link has just named', async () => {
  prepare({ isExperiment: true, search: { space_type_slug: 'tennis' } });
  // Takes back the tab that prepare selected, so that tennis is named by the search and the
  // filters alone. The default must not replace it with pools.
  categories().setSelectedSpaceType(undefined);
  await renderWithApp(<CategoriesTabsWrapper />);
  await answerSearch();
  expect(chosen()).toEqual(everywhere('tennis'));
});

test('the entry form waits for the search, starts on pools once, and keeps every tab in reach', async () => {
  prepare({ isExperiment: true });
  await renderWithApp(<CategoriesTabsWrapper />);
  expect(screen.getByLabelText('Loading categories')).toBeOnTheScreen();

  await answerSearch();
  expect(tab('Pools')).toBeSelected();
  expect(chosen()).toEqual(everywhere('pool'));

  await userEvent.press(tab('Tennis'));
  // The entry form has no tab for all spaces, and a choice neither hides the other tabs nor brings
  // in use cases.
  expect(screen.getAllByRole('tab')).toHaveLength(4);
  expect(screen.queryByRole('checkbox')).toBeNull();
  await userEvent.press(tab('Tennis'));
  // Once a tab has been chosen the default is no longer due, so clearing it leaves no category
  // instead of going back to pools.
  expect(chosen()).toEqual(everywhere());
});

// The link is applied when the categories arrive, and has to win over the pools that the form
// would otherwise open on.
test('a link goes before the default of the entry form', async () => {
  prepare({ isExperiment: true });
  categories().setDeepLinkSpaceType('nivlo');
  await renderWithApp(<CategoriesTabsWrapper />);
  await answerSearch();
  expect(chosen()).toEqual(everywhere('nivlo'));
});

/**
 * Ties the mount to the answer, so that a reset of the store unmounts the wrapper and the next
 * answer mounts a new one, which asks for the definitions again.
 */
const MountedByAnswer = () => useCategoryStore((state) => state.useCasesLoaded) && <CategoriesTabsWrapper />;

test('tabs stand in while the filter definitions fail, and the next mount brings the quick filters', async () => {
  prepare({ isExperiment: true });
  // Takes the wrapper past the entry form, to the branch that needs filter definitions.
  useCategoriesEntryStore.getState().setHasAppliedDiscoverySearch(true);
  const { marketplace } = await renderWithApp(<MountedByAnswer />);
  const stored = () => useAllSearchFiltersStore.getState().allSearchFilters;

  // Fails a single request, so the one made by the second mount gets through.
  marketplace.faults.fail({ operation: 'spaceTypeSearchFilters', times: 1, message: 'No filters today' });
  await answerSearch();
  await screen.findByRole('tab', { name: 'Pools' });
  expect(screen.queryByText('No filters today')).toBeNull();
  // Nothing was stored by the failed request, which is why tabs stand in for the quick filters.
  expect(stored()).toEqual([]);

  await act(async () => categories().reset());
  await answerSearch();
  await screen.findByRole('button', { name: 'Price' });
  expect(stored()).not.toEqual([]);
});
