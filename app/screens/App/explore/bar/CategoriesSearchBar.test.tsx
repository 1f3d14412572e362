/*
 * Renders the search bar inside real tab and stack navigators and checks it through what it shows,
 * the route it opens and what it leaves in the shared stores. `showBar` fills the stores first,
 * renders, and hands back a function that reads the current route. The tests then press buttons or
 * write to the stores, and call the `onChange` found in the route params in place of the editing
 * screens, which render nothing. Timers are fake throughout, so a change of tab or of day needs
 * the clock moved forward before its result can be checked.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { millisecondsInDay } from 'date-fns/constants';
import { config } from '@/core/config';
import type { RootRoutes } from '@/core/navigation/routes';
import { searchStore } from '@/core/stores/searchStore';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { CategoriesSearchBar } from './CategoriesSearchBar';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
/**
 * Gives four route names, each editor with and without the `Experiment` suffix, because the bar
 * opens a different one for each generation of the search.
 */
const EDITORS = ['FindASpaceScreen', 'CategoriesFiltersScreen'].flatMap((name) => [
  name,
  `${name}Experiment`,
]);

const histogramData = { x_max: 90 } as HistogramData;
const Nothing = () => null;
const Explore = () => <CategoriesSearchBar histogramData={histogramData} showFilters />;
/**
 * Explore starts with the flag that Home sets, so that the reset test can see it taken out of the
 * params.
 */
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="ExploreTab" component={Explore} initialParams={{ comingFromHomePage: true }} />
    <Tab.Screen name="TodayTab" component={Nothing} />
  </Tab.Navigator>
);

/**
 * The same point in two shapes: `austin` as the search store keeps a location, `position` as the
 * search input names it.
 */
const austin = { address: 'Austin, TX', currentLatitude: 30.2, currentLongitude: -97.7 };
const position = { latitude: 30.2, longitude: -97.7 };
const pool = { space_type: { id: 1, slug: 'pool', name: 'Pools', listing_type: 'pool' }, listing_count: 9 };
const party = { use_case: { id: 1, slug: 'party', name: 'Party', waitlistable: true }, listing_count: 0 };
/**
 * The distance of 30 equals the `default_value` in `showBar`, so `filtersOf('pool')` is the
 * untouched set, and `filtersOf('pool', '5')` one that the guest has changed.
 */
const filtersOf = (slug: string, distance = '30') => [
  { filter_key: 'distance', values: [distance] },
  { filter_key: 'space_type', values: [slug] },
];

/**
 * This is the getter itself and not a snapshot. Calling it anew reads the state of that moment,
 * where a kept result would go stale after the first write.
 */
const listingSearch = useListingSearchStore.getState;
const input = () => listingSearch().searchInput?.input;
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
// The navigator ends a change of tab by a timer.
const settle = () => act(() => jest.advanceTimersByTimeAsync(50));
async function pressTab(name: string) {
  fireEvent.press(screen.getByRole('tab', { name }));
  await settle();
}
const select = (key: string, value?: string) => searchFilterStore.getState().updateSingleFilter(key, value);

/**
 * The original location has to be stored before the new one is written, or there would be no
 * Austin left to go back to. The new location has no address, as a dragged map has no name.
 */
function moveMap() {
  listingSearch().storeOriginalLocation();
  searchStore.getState().setCachedLocation({ currentLatitude: 31, currentLongitude: -98 });
}

function joinExperiment() {
  userStore.getState().setUserExperiments({ search_v2: true });
  userStore.getState().setUserExperimentGroups({ search_v2_group: true });
}

/**
 * Without `as`, the bar is awaited until it is fully drawn; as a guest it is returned while the
 * skeleton still shows.
 */
async function showBar(search: DynamicSearchInput, as?: 'guest') {
  const search_filters = [
    { filter_key: 'distance', default_value: '30' },
    { filter_key: 'space_type' },
  ] as SearchFilter[];
  // Tennis gets filter definitions here but no entry among the loaded space types below, so a test
  // can switch to it and have its default filters built.
  useAllSearchFiltersStore
    .getState()
    .setAllSearchFilters(['pool', 'tennis'].map((space_type_slug) => ({ space_type_slug, search_filters })));
  searchStore.getState().setCachedLocation(austin);
  useCategoryStore.setState({ spaceTypes: [pool], selectedSpaceType: pool });
  select('space_type', 'pool');
  // The test's own fields are spread last, so they win over the position and the pool slug.
  listingSearch().setSearchInput({ input: { ...position, space_type_slug: 'pool', ...search } });

  const { navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="GuestView" component={Tabs} />
      {EDITORS.map((name) => (
        <Stack.Screen key={name} name={name} component={Nothing} />
      ))}
    </Stack.Navigator>,
    { as },
  );
  await settle();
  // The temperature is the last thing to arrive, after a request. A guest's skeleton has none, and
  // waiting for it there would time out.
  if (!as) await screen.findByText(/^\d+°$/);
  // A function, because the route changes during a test. The type parameter only tells the
  // compiler which params to expect; `name` has to be checked separately.
  return <Name extends keyof RootRoutes>() =>
    navigation.getCurrentRoute() as unknown as { name: string; params: RootRoutes[Name] };
}

// Microtasks and ticks stay real, so that code waiting on them goes on without the clock being
// moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('outside the experiment, Back puts the map back and then leaves for the Home tab', async () => {
  const route = await showBar({ adults: 4 });
  expect(screen.getByText('Any day • Any Time • 4 guests')).toBeVisible();

  await act(async () => moveMap());
  // Explore already shows, so this is a second press. Outside the experiment the bar passes no
  // handler for it, and the map stays where it was moved.
  await pressTab('ExploreTab');
  expect(screen.getByText('Pools by Map area')).toBeVisible();

  await act(async () => press('Back'));
  expect(screen.getByText('Pools by Austin, TX')).toBeVisible();
  expect(searchStore.getState().cachedLocation).toEqual(austin);
  expect(route().name).toBe('ExploreTab');

  // The map is back in place by now, so the same button has nothing left to undo and leaves the
  // tab.
  press('Back');
  await settle();
  expect(route().name).toBe('TodayTab');
});

test('in the experiment, a second press on the tab resets all but the place and the space type', async () => {
  const route = await showBar({
    first: 20,
    page: 3,
    adults: 4,
    weekend: 'this_weekend',
    filters: filtersOf('pool', '5'),
  });
  act(() => {
    joinExperiment();
    select('distance', '5');
    useCategoryStore.getState().selectUseCase(party);
  });

  // Going away and coming back is no second press: Explore is not focused when its tab is pressed,
  // so the four guests and the weekend must survive.
  await pressTab('TodayTab');
  await pressTab('ExploreTab');
  expect(screen.getByText('This Weekend • Anytime • 4 guests')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Back' })).toBeVisible();

  // Now Explore is focused, and the press resets. The distance goes from 5 to its default of 30,
  // the page from 3 to 1 and the adults from 4 to 2, while the weekend disappears; the position
  // and the pool slug remain.
  await pressTab('ExploreTab');
  expect(input()).toEqual({
    ...position,
    ...{ adults: 2, children: 0, infants: 0, pets: 0, first: 20, page: 1, optInSearchV2: true },
    ...{ space_type_slug: 'pool', use_case_slugs: [], filters: filtersOf('pool') },
  });
  expect(useCategoryStore.getState().waitlistedUseCase).toBeUndefined();
  expect(route().params).toEqual({ comingFromHomePage: undefined });
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});

test('a moved map outlives the skeleton and a change of generation, but not the screen', async () => {
  await showBar({}, 'guest');
  expect(screen.getByRole('progressbar')).toBeVisible();
  // An empty object is an answer too: it ends the skeleton and leaves the user outside the
  // experiment.
  await act(async () => userStore.getState().setUserExperiments({}));
  await act(async () => moveMap());

  // Taking the answer away brings the skeleton back, as a sign-in does. The bar's inner part
  // unmounts, but the component that resets the map does not, so the move is kept.
  act(() => userStore.setState({ userExperiments: undefined }));
  expect(screen.getByRole('progressbar')).toBeVisible();
  await act(async () => joinExperiment());
  expect(screen.getByText('Pools in Map area')).toBeVisible();

  await screen.unmountAsync();
  expect(searchStore.getState().cachedLocation).toEqual(austin);
  expect(listingSearch().originalLocation).toBeUndefined();
});

test('the skeleton gives way when the experiments never come', async () => {
  await showBar({}, 'guest');
  expect(screen.getByRole('progressbar')).toBeVisible();
  // The word "by" belongs to the look outside the experiment, which is what the bar settles for.
  // The query moves the fake clock on while it polls.
  expect(await screen.findByText('Pools by Austin, TX')).toBeVisible();
});

test('a new day has its own weather, and the day after is no longer tomorrow', async () => {
  jest.setSystemTime(new Date(2031, 6, 2, 12));
  await showBar({ date: '2031-07-03' });
  expect(screen.getByText(/^Tomorrow •/)).toBeVisible();
  // Counts the requests made to the weather host so far, leaving out what else the app fetches.
  const forecasts = () =>
    jest.mocked(fetch).mock.calls.filter(([url]) => `${url}`.startsWith(config.WEATHER_API_HOST)).length;
  const asked = forecasts();

  jest.setSystemTime(Date.now() + millisecondsInDay);
  // Setting the system time fires no timer. The clock has to run for a minute before the bar
  // notices that 2 July has become 3 July.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(screen.getByText(/^Today •/)).toBeVisible();
  expect(forecasts()).toBe(asked + 1);
  expect(screen.getByText(/^\d+°$/)).toBeVisible();
});

test('a place without a name is called "Your location", which no other screen is told', async () => {
  const route = await showBar({});
  act(() => searchStore.getState().setCachedLocation({ ...austin, address: '' }));
  expect(screen.getByText('Pools by Your location')).toBeVisible();
  press(/^Change search/);
  expect(route<'FindASpaceScreen'>().params.location.address).toBe('');
});

test('what find-a-space hands back is laid over the search of that moment', async () => {
  // The editor is given one day, 3 July, the middle of 1 to 5 July. The stored search keeps the
  // range itself, as the later check on `range` shows.
  const range = { flexibleStartDate: '2027-07-01', flexibleEndDate: '2027-07-05' };
  const route = await showBar({ ...range, filters: filtersOf('pool') });
  await act(async () => moveMap());
  press(/^Change search/);
  const { name, params } = route<'FindASpaceScreen'>();
  expect(name).toBe('FindASpaceScreen');
  // The editor starts from the moved map: the coordinates are the new 31 and -98, while the
  // address is still the one from before the move.
  expect(params).toMatchObject({
    input: { date: '2027-07-03', latitude: 31, longitude: -98 },
    location: { ...austin, currentLatitude: 31, currentLongitude: -98 },
    selectedOption: 'select location',
  });

  const miami = { address: 'Miami, FL', latitude: 25.8, longitude: -80.2 };
  // The pet is added after the editor has opened, and must not be lost when its answer arrives.
  // The last argument is `false`, so neither 31 and -98 nor Miami is taken over, and the distance
  // of 49 is dropped as well.
  await act(async () => {
    listingSearch().setSingleSearchInput('pets', 1);
    const filters = filtersOf('pool', '49');
    params.onChange({ latitude: 31, longitude: -98, adults: 5, filters }, miami, false);
  });
  expect(input()).toMatchObject({ ...position, adults: 5, pets: 1, filters: filtersOf('pool') });
  expect(listingSearch().originalLocation).toBeDefined();
  expect(useTodayTabStore.getState().location).toBeUndefined();
  expect(useCategoriesEntryStore.getState().hasAppliedDiscoverySearch).toBe(true);

  // With `true` the place does count: Miami goes into the search and to the Today tab, and the
  // moved map is forgotten. The new type brings its own filters with the default distance, and
  // `isFromFilter` does not end up in the input.
  act(() => params.onChange({ space_type_slug: 'tennis', isFromFilter: true }, miami, true));
  expect(input()).toEqual({
    ...range,
    ...{ latitude: 25.8, longitude: -80.2, adults: 5, pets: 1 },
    ...{ space_type_slug: 'tennis', filters: filtersOf('tennis') },
  });
  expect(listingSearch().originalLocation).toBeUndefined();
  expect(useTodayTabStore.getState().location).toEqual(miami);

  // The older tabs have no place for use cases under "All".
  act(() => {
    useCategoryStore.getState().selectUseCase(party);
    params.onChange({ space_type_slug: undefined }, miami, false);
  });
  // The key itself has to be gone; one that is present with the value undefined would fail here.
  expect(input()).not.toHaveProperty('use_case_slugs');
  expect(useCategoryStore.getState().selectedUseCases).toEqual([]);
});

test('hours that have passed since the search are not handed to another screen', async () => {
  jest.setSystemTime(new Date('2031-07-03T09:00:00-07:00'));
  const route = await showBar({ date: '2031-07-03', start_time: '10:00 AM', end_time: '1:00 PM' });
  // Three o'clock is two hours past the end of the searched time, on the same day. The day is
  // therefore still handed over, but both hours are not.
  jest.setSystemTime(new Date('2031-07-03T15:00:00-07:00'));
  expect(input()).toHaveProperty('start_time');
  press('Filters');
  const { params } = route<'CategoriesFiltersScreen'>();
  expect(params.input).toMatchObject({ date: '2031-07-03', start_time: undefined, end_time: undefined });
});

// The second case is "All": no slug, and no `space_type` entry among the filters.
test.each([
  ['tennis', filtersOf('tennis', '5')],
  [undefined, [{ filter_key: 'distance', values: ['5'] }]],
])('filters for the space type %s change the slug with them, and end a collection', async (slug, filters) => {
  const route = await showBar({ adults: 4 });
  act(() =>
    useCategoriesEntryStore.getState().setSelectedCollection({ title: 'Night swims', search_input: {} }),
  );
  act(joinExperiment);
  press('Filters');
  const { name, params } = route<'CategoriesFiltersScreen'>();
  expect(name).toBe('CategoriesFiltersScreenExperiment');
  expect(params).toMatchObject({ location: { ...austin, ...position }, histogramData });

  act(() => {
    // `params.input` was made before this change, so the new slug can only come from the filter
    // store or from `filters`.
    select('space_type', slug);
    params.onChange({ ...params.input, filters }, params.location);
  });
  expect(input()).toEqual({ ...position, adults: 4, space_type_slug: slug, filters });
  expect(useCategoriesEntryStore.getState().selectedCollection).toBeUndefined();
});
