/*
 * Checks that Explore and the screens stacked above it can share one filter store without spoiling
 * each other's choices. openExplore renders the screens, opens Explore and holds back a listings
 * search, so that a test can choose something above it before answer lets the result in. The
 * assertions then read the filter store and the search input directly. Stores outlive a test, so
 * they are reset before each one.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openView } from '@/core/links/linkNavigation';
import { searchStore } from '@/core/stores/searchStore';
import { userStore } from '@/core/stores/userStore';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { FindASpaceScreen } from '../../find-a-space/FindASpaceScreen';
import { FindASpaceScreenExperiment } from '../../find-a-space/FindASpaceScreenExperiment';
import { CategoriesFiltersScreen } from '../../search-filters/CategoriesFiltersScreen';
import { CategoriesFiltersScreenExperiment } from '../../search-filters/CategoriesFiltersScreenExperiment';
import { CategoriesScreen } from '../CategoriesScreen';
import { applyDiscoverySearch } from '../entry/applyDiscoverySearch';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();

/**
 * Explore is nested one level below GuestView, so the params given to GuestView have to be handed
 * on as its initial ones.
 */
const Tabs = ({ route }: { route: { params?: object } }) => (
  <Tab.Navigator>
    <Tab.Screen name="ExploreTab" component={CategoriesScreen} initialParams={route.params} />
  </Tab.Navigator>
);

const screens = {
  // The stack starts on its first screen, so Explore does not mount until openExplore navigates to
  // GuestView.
  IntroScreen: () => null,
  GuestView: Tabs,
  FindASpaceScreen,
  FindASpaceScreenExperiment,
  CategoriesFiltersScreen,
  CategoriesFiltersScreenExperiment,
};

/**
 * Waits for the control to appear, since a press can follow a change of screen, and lets the
 * updates it causes settle inside act.
 */
const press = async (role: 'button' | 'radio' | 'checkbox', name: string | RegExp) => {
  const control = await screen.findByRole(role, { name });
  await act(async () => fireEvent.press(control));
};
const selected = () => searchFilterStore.getState().selectedFilters;
const spaceTypes = () => useCategoryStore.getState().spaceTypes;

beforeEach(() => {
  // The second argument replaces the state instead of merging, so keys that a test added go as
  // well.
  useListingSearchStore.setState(useListingSearchStore.getInitialState(), true);
  useCategoriesEntryStore.getState().clearEntryNavigation();
  useCategoryStore.setState(useCategoryStore.getInitialState(), true);
  searchFilterStore.getState().reset();
  searchStore.setState({ cachedLocation: null, placeBeforeMove: undefined });
});

/**
 * isWaiting chooses which search is held. True holds the first one, so Explore has no tabs yet;
 * false lets the first answer fill the tabs and holds the search that follows a move to another
 * place.
 */
async function openExplore({
  isNewer = false,
  initialTab = undefined as string | undefined,
  initialUseCase = undefined as string | undefined,
  isWaiting = false,
}) {
  userStore.getState().setUserExperimentGroups({ search_v2_group: isNewer });
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>,
  );
  const hold = () => marketplace.faults.stall({ operation: 'listingsSearch' });
  if (isWaiting) hold();
  await act(async () => navigation.navigate('GuestView', { initialTab, initialUseCase } as never));
  if (!isWaiting) {
    // The first answer must be in before the hold starts, or it would be held itself and the tabs
    // would stay empty.
    await waitFor(() => expect(spaceTypes()).not.toEqual([]));
    hold();
    // Other spaces, so that the answer brings other tabs.
    const elsewhere = { currentLatitude: 33.8, currentLongitude: -117.9 };
    await act(async () => searchStore.getState().setCachedLocation(elsewhere));
  }

  async function answer() {
    // Compared by identity: the answer counts as arrived once the store holds another array, even
    // one with equal contents.
    const before = spaceTypes();
    await act(async () => marketplace.faults.clear());
    await waitFor(() => expect(spaceTypes()).not.toBe(before));
  }
  const follow = (params: object) => act(async () => openView('guest', { screen: 'ExploreTab', params }));
  return { answer, follow, goBack: () => act(async () => navigation.goBack()) };
}

const FILTERS = ['Filters'];
const FIND_A_SPACE = [/^Change search/, /^Space type/];

// Rows without an initialTab are for the newer page, which opens on pools by itself, so pool is
// what lies beneath in every row.
test.each([
  { isNewer: false, initialTab: 'pool', isWaiting: true, presses: FILTERS },
  { isNewer: true, initialTab: 'pool', isWaiting: true, presses: FILTERS },
  { isNewer: true, initialTab: undefined, isWaiting: true, presses: FILTERS },
  { isNewer: false, initialTab: 'pool', isWaiting: false, presses: FIND_A_SPACE },
  { isNewer: true, initialTab: undefined, isWaiting: false, presses: FIND_A_SPACE },
])('a late answer for pools leaves tennis chosen above Explore: %j', async ({ presses, ...search }) => {
  const { answer, goBack } = await openExplore(search);
  for (const name of presses) await press('button', name);
  await press('radio', 'Tennis');
  // Tennis is chosen while the search for pools is still held, which is what makes this answer a
  // late one.
  await answer();
  expect(selected().space_type).toBe('tennis');

  // Tennis was picked but not applied, so going back must show pool again.
  await goBack();
  expect(selected().space_type).toBe('pool');
});

test.each([
  { isNewer: false, initialTab: 'tennis', searched: 'tennis' },
  { isNewer: true, initialTab: 'tennis', searched: 'tennis' },
  { isNewer: true, initialTab: undefined, searched: 'pool' },
])(
  'other screens name what Explore still loads, and take nothing away: %j',
  async ({ searched, ...search }) => {
    const { answer, goBack } = await openExplore({ ...search, isWaiting: true });
    await press('button', /^Change search/);
    const name = new RegExp(`${searched}$`, 'i');
    expect(await screen.findByRole('button', { name: /^Space type/ })).toHaveTextContent(name);
    await goBack();
    // toEqual compares the whole object, so a filter left behind by the upper screen would fail
    // here too.
    expect(selected()).toEqual({ space_type: searched });
    await press('button', 'Filters');
    await answer();
    expect(selected()).toEqual({ space_type: searched });
  },
);

// The link names "moon", which is not among the tabs. The answer has to drop it from Explore while
// tennis, chosen above, stays.
test.each([false, true])(
  'a kind that there is not goes when Explore answers, and leaves what is chosen above it (newer: %p)',
  async (isNewer) => {
    const { answer, goBack } = await openExplore({ isNewer, initialTab: 'moon', isWaiting: true });
    await press('button', /^Change search/);
    // As its "Space type" does, which offers none before the first answer.
    await act(async () => searchFilterStore.getState().updateSingleFilter('space_type', 'tennis'));
    await answer();
    expect(selected().space_type).toBe('tennis');
    await goBack();
    expect(selected().space_type).not.toBe('moon');
  },
);

// The first answer is let through here, so the entry default can step in once no tab matches
// "moon".
test('the newer first page opens on pools after a link to a category that there is not', async () => {
  await openExplore({ isNewer: true, initialTab: 'moon' });
  await waitFor(() => expect(screen.getByRole('tab', { name: 'Pools' })).toBeSelected());
  expect(selected().space_type).toBe('pool');
});

// Each page gets one link to the category it already shows and one to another.
test.each([
  { isNewer: false, initialTab: 'pool' },
  { isNewer: false, initialTab: 'tennis' },
  { isNewer: true, initialTab: 'pool' },
  { isNewer: true, initialTab: 'tennis' },
])('a link from above Explore takes nothing along that is only being chosen: %j', async (search) => {
  const { follow } = await openExplore({ isNewer: search.isNewer, initialTab: 'pool' });
  const filters = [{ filter_key: 'deal', values: ['true'] }];
  // The deal filter is applied, while Restroom is merely ticked on the open filters screen. The
  // link must keep the first and drop the second.
  await act(async () => applyDiscoverySearch({ space_type_slug: 'pool', filters }));
  await press('button', 'Filters');
  await press('checkbox', 'Restroom');
  await follow({ initialTab: search.initialTab });
  expect(selected()).toEqual({ space_type: search.initialTab, deal: true });
  // The filter store alone could look right while the search had already taken restroom along, so
  // its input is checked as well.
  const searched = useListingSearchStore.getState().searchInput?.input;
  expect(searched?.space_type_slug).toBe(search.initialTab);
  expect(JSON.stringify(searched)).not.toContain('restroom');
});

// The newer page would otherwise open on pools; a link with a use case must leave the space type
// undefined.
test('the newer first page chooses no kind for a link to a vibe of all spaces', async () => {
  await openExplore({ isNewer: true, initialUseCase: 'party' });
  const { input } = useListingSearchStore.getState().searchInput ?? {};
  expect([input?.use_case_slugs, input?.space_type_slug]).toEqual([['party'], undefined]);
});

test.each([false, true])(
  'a late answer searches nothing that is only being chosen (newer: %p)',
  async (isNewer) => {
    // The box is ticked while the answer is held, so a search built from the live filters on its
    // arrival would pick restroom up.
    const { answer, follow } = await openExplore({ isNewer, initialTab: 'all' });
    const filters = [{ filter_key: 'deal', values: ['true'] }];
    await act(async () => applyDiscoverySearch({ filters }));
    await follow({ initialUseCase: 'party' });
    await press('button', 'Filters');
    await press('checkbox', 'Restroom');
    await answer();
    expect(JSON.stringify(useListingSearchStore.getState().searchInput)).not.toContain('restroom');
  },
);

// Clearing removes deal, the one filter counted on the button, and keeps the space type. The late
// answer must not bring deal back.
test('a late answer leaves the filters cleared', async () => {
  const { answer } = await openExplore({ initialTab: 'pool' });
  const filters = [{ filter_key: 'deal', values: ['true'] }];
  await act(async () => applyDiscoverySearch({ space_type_slug: 'pool', filters }));
  await press('button', 'Filters');
  await press('button', 'Clear filters (1)');
  await answer();
  expect(selected()).toEqual({ space_type: 'pool' });
});
