/*
 * Renders the explore tab against a sandbox marketplace and checks what it searches for, what the
 * list shows and what stays in the stores. `openExplore` mounts the screen and gives access to the
 * recorded requests, while `marketplace.faults` makes the search fail or stall. The stores live
 * outside the component tree, so they are reset before each test, and a test that fills them
 * before opening the screen plays a user who comes with an earlier search.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { toDayText } from '@/components/utils/time/serverTimes';
import { emptyUserStores } from '@/core/stores/createUserStore';
import { searchStore } from '@/core/stores/searchStore';
import { userStore } from '@/core/stores/userStore';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { setSearchSpaceType } from '@/domain/search/categories/setSearchSpaceType';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import type { SelectedFilters } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { storage } from '@/platform/storage';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { demoUser } from '../../../../sandbox/data/lookups';
import type { User } from '../../../../sandbox/data/User';
import { searchSettingsOf } from '../../../../sandbox/search/searchSettings';
import { CategoriesScreen } from './CategoriesScreen';
import { applyDiscoverySearch } from './entry/applyDiscoverySearch';
import { commitDraftToStores } from './quick-filters/commitDraftToStores';
import { createQuickFilterSnapshot } from './quick-filters/quickFilterSnapshot';

const Tab = createBottomTabNavigator<GuestTabRoute>();
/**
 * Picks out the search requests in `searches` and aims the faults, so both must mean the same
 * operation.
 */
const operation = 'listingsSearch';
const stored = () => useListingSearchStore.getState();

async function openExplore(params?: GuestTabRoute['ExploreTab'], options?: SandboxOptions) {
  const app = await renderWithApp(
    <Tab.Navigator>
      <Tab.Screen name="ExploreTab" component={CategoriesScreen} initialParams={params} />
    </Tab.Navigator>,
    options,
  );
  // Reads the recorded requests anew on each call, so a test can call it again after an action and
  // compare the count.
  const searches = () =>
    app.marketplace.requests
      .filter(({ operationName }) => operationName === operation)
      .map(({ variables }) => variables.input as DynamicSearchInput);
  return { ...app, searches };
}

const list = () => screen.getByTestId('results-list');
/**
 * Taken from the list's `data` and not from the rendered cards, since a list may render only part
 * of its rows. The waitlist entry is a row too, so a first page of 50 listings makes 51 rows.
 */
const rows = () => screen.UNSAFE_getByProps({ testID: 'results-list' }).props.data;
const idsShown = (): string[] => rows().map(({ id }: { id: string }) => id);
/**
 * Fires the event itself, without scrolling, so no card comes into view by it.
 */
const reachEnd = () => act(async () => fireEvent(list(), 'endReached'));
const searchAt = (currentLatitude: number, currentLongitude: number) =>
  act(async () => searchStore.getState().setCachedLocation({ currentLatitude, currentLongitude }));

// Some tests install fake timers, which would freeze the real waits of the tests after them.
afterEach(() => jest.useRealTimers());

beforeEach(() => {
  // The `true` replaces the state instead of merging into it, so a key that a test has added goes
  // as well.
  useListingSearchStore.setState(useListingSearchStore.getInitialState(), true);
  useCategoriesEntryStore.getState().clearEntryNavigation();
  useCategoryStore.getState().setSelectedUseCases();
  searchFilterStore.getState().reset();
  searchStore.setState({ cachedLocation: null, placeBeforeMove: undefined, allInPricing: false });
});

test('a first search is sent once, with the defaults, and leaves an input for the tabs to change', async () => {
  const { searches } = await openExplore();
  await screen.findByText(/^Showing \d{3} spaces$/);

  expect(searches()).toEqual([
    {
      ...{ adults: 2, children: 0, infants: 0, pets: 0, first: 50, page: 1, optInSearchV2: true },
      latitude: 34.0522342,
      longitude: -118.2436849,
      filters: expect.arrayContaining([{ filter_key: 'distance', values: ['30', 'mi'] }]),
    },
  ]);
  // The filters belong to the request alone. Were they written back to the stored input, the
  // default distance would look like a choice of the user.
  expect(stored().searchInput?.input).not.toHaveProperty('filters');
  // Index 5 is the sixth row. The tests that count rows or positions further down rely on this
  // place.
  expect(idsShown().indexOf('waitlist')).toBe(5);

  await userEvent.press(screen.getByText('Tennis'));
  await screen.findByText(/^Showing \d+ courts$/);
});

test('sends a range without its day, no stray keys, and the cached place whatever the input says', async () => {
  const range = { flexibleStartDate: '2031-06-01', flexibleEndDate: '2031-06-03' };
  const stray = { isFromFilter: true, use_case_slug: 'party' };
  // The input holds both a range and a day within it, and a latitude that differs from the cached
  // place. The request has to keep the range, drop the day and take 34.1 over 1. The empty
  // `filters` also stay empty, where an input without any would get the default distance.
  stored().setSearchInput({ input: { ...range, ...stray, date: '2031-06-02', filters: [], latitude: 1 } });
  searchStore.getState().setCachedLocation({ currentLatitude: 34.1, currentLongitude: -118.3 });
  // The clock is set before the range begins, so that the range is not over yet.
  const { searches } = await openExplore(undefined, { now: () => new Date('2031-05-20') });
  await screen.findByText(/^Showing/);

  expect(searches()[0]).toMatchObject({ ...range, filters: [], latitude: 34.1 });
  // Looks at the keys and not at their values, so a stray key sent as undefined would be noticed
  // too.
  expect(Object.keys(searches()[0] ?? {}).filter((key) => key in stray || key === 'date')).toEqual([]);
});

test.each([
  ['when the app comes to the front again', comeToFront],
  ['after midnight on the screen', () => act(() => jest.advanceTimersByTimeAsync(60_000))],
])('a searched day that is over counts as any day %s', async (_, letTimePass) => {
  // Microtasks and `nextTick` stay real, so that promises can settle while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  const date = toDayText(new Date());
  stored().setSearchInput({ input: { date, adults: 3 } });
  const { searches } = await openExplore();
  await screen.findByText(/^Today •/);
  await waitFor(() => expect(searches()).toHaveLength(1));

  // Moves the clock by a day without running any timer. Only `letTimePass` gives the screen an
  // occasion to notice, either by coming to the front or by a minute that passes. The day then
  // leaves the search, while the 3 adults stay.
  jest.setSystemTime(Date.now() + 24 * 3_600_000);
  await letTimePass();
  await screen.findByText(/^Any day •/);
  await screen.findByText(/^Showing/);
  expect(searches().map((each) => [each.date, each.adults])).toEqual([
    [date, 3],
    [undefined, 3],
  ]);
});

test('a kind of space that is only tried out on another screen searches nothing', async () => {
  const { searches } = await openExplore();
  await screen.findByText(/^Showing/);

  // Sets the kind and takes it back, as someone does who tries a filter and leaves. Each step gets
  // 100 ms, because a search that must not happen gives nothing to wait for.
  for (const kind of ['tennis', undefined]) {
    await act(async () => searchFilterStore.getState().updateSingleFilter('space_type', kind));
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  }
  expect(searches()).toHaveLength(1);
});

test('a further page joins the list without a new search; a failed one offers a retry', async () => {
  const events = watchEvents();
  const { marketplace } = await openExplore();
  await screen.findByText(/^Showing/);

  marketplace.faults.fail({ operation, times: 1 });
  await reachEnd();
  await screen.findByText("We couldn't load more spaces.");
  // The failed page adds nothing: 50 listings and the waitlist row are still there.
  expect(idsShown()).toHaveLength(51);

  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // Counting distinct ids shows that the retry brought 50 new listings and did not repeat the
  // first page.
  await waitFor(() => expect(new Set(idsShown()).size).toBe(101));

  // Row 70 lies on the second page. Its position is 69 because the waitlist row before it does not
  // count as a listing. The selection has to survive the third page, which brings the list to 151
  // rows.
  act(() => stored().setSelectedListing({ listing: rows()[70].listing, position: 69 }));
  await reachEnd();
  await waitFor(() => expect(idsShown()).toHaveLength(151));
  expect(stored().selectedListing?.position).toBe(69);
  // Further pages and the retry are part of the same search, so the event is sent once for all of
  // them.
  expect(events.mock.calls.filter(([name]) => name === 'userSubmittedSearch')).toHaveLength(1);
});

test('whoever joins a membership keeps their place, and reads prices without the fee where they include it', async () => {
  const events = watchEvents();
  const { marketplace, searches } = await openExplore(undefined, { as: 'guest' });
  const { world, faults } = marketplace;
  const priceShown = () => stored().selectedListing?.listing.pricing.discounted_price ?? 0;
  // Changes the membership in the sandbox, which sets the prices of later answers, and in the user
  // store, which the app reads. The wait leaves time for a search that should or should not
  // follow.
  async function change(membership: User['membership']) {
    demoUser(world, 'guest').membership = membership;
    await act(async () => userStore.getState().updateUser({ premium_state: membership ? 'ACTIVE' : 'NONE' }));
    await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  }
  await screen.findByText(/^Showing/);
  await change({ kind: 'SUMMER', active: true });
  await change(null);
  // While prices do not include the fee, a membership changes none of them, so joining and leaving
  // send no search.
  expect(searches()).toHaveLength(1);

  // The app learns of this setting only with an answer, hence the search at a new place right
  // after it.
  searchSettingsOf(world).allInPricing = true;
  await searchAt(34.1, -118.3);
  await screen.findByText('Prices include all fees');
  await reachEnd();
  await waitFor(() => expect(idsShown()).toHaveLength(101));
  // Chooses a listing of the second page, so that its price can only change if more than the first
  // page is read again.
  act(() => stored().setSelectedListing({ listing: rows()[70].listing, position: 69 }));
  const [ids, withFee] = [idsShown(), priceShown()];

  // The reading that follows the new membership fails. The list and the old price then stay as
  // they are, and coming to the front tries again, after which the price is lower. Leaving the
  // membership brings the former price back.
  faults.fail({ operation, times: 1 });
  await change({ kind: 'SUMMER', active: true });
  expect([idsShown(), priceShown()]).toEqual([ids, withFee]);
  await comeToFront();
  await waitFor(() => expect(priceShown()).toBeLessThan(withFee));
  await change(null);
  await waitFor(() => expect(priceShown()).toBe(withFee));

  // Now with a further page on its way.
  faults.stall({ operation });
  await reachEnd();
  await change({ kind: 'SUMMER', active: true });
  await act(async () => faults.clear());
  await waitFor(() => expect(priceShown()).not.toBe(withFee));
  // The stalled page still joins the list: the same 101 rows in the same order, then 50 more. The
  // selected listing and its row must also agree on the lower price, as they are held in two
  // places.
  expect(idsShown()).toEqual([...ids, ...Array(50).fill(expect.any(String))]);
  expect(priceShown()).toBeLessThan(withFee);
  expect(rows()[70].listing.pricing.discounted_price).toBe(priceShown());
  // One event for the first search and one for the new place. Reading prices again is not a search
  // of the user.
  expect(events.mock.calls.filter(([name]) => name === 'userSubmittedSearch')).toHaveLength(2);
});

test('only the cards that stand whole in the list count as seen, numbered from 1', async () => {
  const events = watchEvents();
  const seen = () =>
    events.mock.calls
      .filter(([name]) => name === 'listListingImpression')
      .map(([, payload]) => (payload as { orderInSearchResults: number }).orderInSearchResults);
  // The list opens at the top, where the first two cards stand whole.
  await openExplore();
  await waitFor(() => expect(seen()).toEqual([1, 2]));

  // The list is two rows high, and the waitlist stands in the sixth; at 2700 a card is cut at each end.
  // In one go: on a slow machine the list would come to rest between two moves.
  await act(async () => {
    // The content is 51 rows of 400 each. At 2700 the view reaches from 2700 to 3500, so only the
    // row from 2800 to 3200 is whole, which is index 7. Without the waitlist row before it, that
    // is listing number 7. The stops at 800 and 1600 are passed at once and leave no impression.
    for (const y of [800, 1600, 2700]) {
      const contentOffset = { x: 0, y };
      const sizes = { contentSize: { height: 20_400 }, layoutMeasurement: { height: 800 } };
      fireEvent.scroll(list(), { nativeEvent: { contentOffset, ...sizes } });
    }
  });
  await waitFor(() => expect(seen()).toEqual([1, 2, 7]));
});

test('the bar names the place once the kind before it is known, or will not come', async () => {
  useListingSearchStore.getState().setSearchInput({ input: { space_type_slug: 'tennis' } });
  // Holds the answer back until the test gives it: the request puts its own `resolve` here when it
  // is made.
  let answer = (_: null) => {};
  const dynamicSearch = () => new Promise<null>((resolve) => (answer = resolve));
  await openExplore(undefined, { answers: { dynamicSearch } });
  expect(screen.getByRole('button', { name: /^Change search/ })).toBeOnTheScreen();
  expect(screen.queryByText('Los Angeles, CA')).toBeNull();

  // With null the kind stays unknown for good. The bar must stop waiting then and name the place
  // alone.
  await act(async () => answer(null));
  expect(await screen.findByText('Los Angeles, CA')).toBeOnTheScreen();
});

test('a failed search is told apart from an empty one, and a late answer replaces neither', async () => {
  const { marketplace } = await openExplore();
  await screen.findByText(/^Showing/);

  marketplace.faults.fail({ operation, times: 1 });
  await searchAt(34.1, -118.3);
  await screen.findByText("We couldn't load these spaces");
  // A failure says nothing about the area, so neither a count nor the words for an empty one may
  // appear.
  expect(screen.queryByText(/^Showing|coming soon/)).toBeNull();

  // The retry for the first place hangs while a search elsewhere comes back empty. Clearing the
  // faults lets the late answer arrive, and the 200 ms give it time to do harm if it were still
  // listened to.
  marketplace.faults.stall({ operation, times: 1 });
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await searchAt(44.4, -110.6);
  await screen.findByText('Spaces coming soon!');

  await act(async () => {
    marketplace.faults.clear();
    await new Promise((resolve) => setTimeout(resolve, 200));
  });
  expect(screen.getByText('Spaces coming soon!')).toBeOnTheScreen();
});

test.each([{}, { initialTab: 'pool', initialUseCase: 'hot_tub' }])(
  'opened with %j, only the party being too large, the area is not said to have nothing yet',
  async (params) => {
    await openExplore(params);
    await screen.findByText(/^Showing/);
    // No space takes 990 adults, so the result is empty because of the party and not because of
    // the area. The second case has a category and a vibe selected, which must not lead to the
    // other wording either.
    act(() => stored().setSingleSearchInput('adults', 990));
    await screen.findByText('Nothing in this area');
    expect(screen.queryByText(/coming soon/)).toBeNull();
  },
);

test('a vibe that none of the pools around has is coming soon', async () => {
  const { marketplace } = await openExplore({ initialTab: 'pool' });
  await screen.findByText(/^Showing/);
  // The pools themselves remain and only lose their amenities. So the empty result comes from the
  // vibe, and the message names it and not the pools.
  for (const listing of marketplace.world.listings) listing.amenities = [];
  const { useCases, selectUseCase } = useCategoryStore.getState();
  await act(async () =>
    useCases.filter(({ use_case }) => use_case.slug === 'hot_tub').forEach(selectUseCase),
  );
  await screen.findByText('Hot tubs coming soon!');
});

test('the selected listing stays as long as the answers hold it', async () => {
  await openExplore();
  await screen.findByText(/^Showing/);
  const { listing } = rows()[0];
  act(() => stored().setSelectedListing({ listing, position: 0 }));

  // Searches from the listing's own coordinates, which makes its distance 0. The selected copy
  // must take over that new distance and not merely keep its id.
  await searchAt(listing.latitude_rounded, listing.longitude_rounded);
  await waitFor(() =>
    expect(stored().selectedListing?.listing).toMatchObject({ id: listing.id, distance: 0 }),
  );

  // No answer from this far away holds the listing, so the selection has to go.
  await searchAt(44.4, -110.6);
  await waitFor(() => expect(stored().selectedListing).toBeUndefined());
});

// Each row gives the params, then the space type and the use cases expected in both the stores and
// the last request. Coming from Home without a category ends on pools, while `all` and an unknown
// tab select no type. An unknown tab also drops the use case that came with it.
test.each([
  [{ initialTab: 'pool', initialUseCase: 'party', comingFromHomePage: true }, 'pool', ['party']],
  [{ initialTab: 'hoops' }, 'hoops', []],
  [{ comingFromHomePage: true }, 'pool', []],
  [{ initialTab: 'all', initialUseCase: 'all' }, undefined, []],
  [{ initialTab: 'nivlo', initialUseCase: 'nivlo' }, 'nivlo', []],
  [{ initialTab: 'moon', initialUseCase: 'golf' }, undefined, []],
])('opened with %j', async (params, spaceType, useCases) => {
  // Left over from an earlier search. Every case has to replace it, even those that name no
  // category.
  stored().setSearchInput({ input: { space_type_slug: 'tennis', use_case_slugs: ['night'] } });
  const { searches, navigation } = await openExplore(params);
  // The params are emptied once they are taken over, so the same ones can arrive again later and
  // still count as new.
  await waitFor(() => expect(navigation.getCurrentRoute()?.params).toEqual({}));
  await screen.findByText(/^Showing/);

  const { selectedSpaceType, selectedUseCases } = useCategoryStore.getState();
  expect(selectedSpaceType?.space_type.slug).toBe(spaceType);
  expect(selectedUseCases.map(({ use_case }) => use_case.slug)).toEqual(useCases);
  // Covers all requests and not just the last, as a first search with the old category would be
  // wasted.
  expect(searches().map((each) => each.space_type_slug)).not.toContain('tennis');
  expect(searches().at(-1)?.space_type_slug).toBe(spaceType);
  expect(searches().at(-1)?.use_case_slugs ?? []).toEqual(useCases);
});

test('a picture on Home leads to all of its category for the same day and party, also after a failed search', async () => {
  // The party and the weekend have to outlive the press on the picture. The price filter and the
  // `night` use case belong to the former search and must not.
  const trip = { adults: 4, weekend: 'next_weekend' as const };
  const price = { filter_key: 'price', values: ['1', '20'] };
  stored().setSearchInput({ input: { ...trip, filters: [price], use_case_slugs: ['night'] } });
  const { marketplace, navigation, searches } = await openExplore();
  await screen.findByText(/^Showing/);
  const pressPicture = () =>
    act(async () => {
      navigation.navigate(...(['ExploreTab', { initialTab: 'tennis', comingFromHomePage: true }] as never));
    });

  marketplace.faults.fail({ operation, times: 1 });
  await pressPicture();
  await screen.findByText("We couldn't load these spaces");
  expect(searches().at(-1)).toMatchObject({ ...trip, space_type_slug: 'tennis' });
  expect(searches().at(-1)).not.toHaveProperty('use_case_slugs');
  expect(searches().at(-1)?.filters).not.toContainEqual(price);

  // Another category is chosen in between, then the same picture is pressed with the same params.
  // It has to lead to tennis again, although the press before it ended in a failed search.
  await act(async () => setSearchSpaceType('pool'));
  await screen.findByText(/^Showing \d+ pools$/);
  marketplace.faults.fail({ operation, times: 1 });
  await pressPicture();
  await screen.findByText("We couldn't load these spaces");
  expect(searches().at(-1)).toMatchObject({ space_type_slug: 'tennis' });
});

test('a reset takes back a hand-over whose search has failed', async () => {
  userStore.getState().setUserExperimentGroups({ search_v2_group: true });
  const { marketplace, navigation } = await openExplore();
  await screen.findByText('Tennis');
  marketplace.faults.fail({ operation, times: 1 });
  // Hands the use case to a screen that is already open, as Home does. The search for it fails,
  // yet the reset must still find the use case and take it out.
  await act(async () => navigation.setParams({ initialUseCase: 'party', comingFromHomePage: true } as never));
  await screen.findByText("We couldn't load these spaces");

  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(stored().searchInput?.input.use_case_slugs).toEqual([]);
});

test('a visitor who turns out to be in the experiment keeps their results', async () => {
  const { searches } = await openExplore();
  await screen.findByText(/^Showing/);

  // The user, the group and the emptied experiments arrive one after the other, since each of
  // these changes on its own could set off another search.
  await act(async () => userStore.setState({ user: { id: '7' } as never }));
  await act(async () => userStore.getState().setUserExperimentGroups({ search_v2_group: true }));
  await act(async () => userStore.setState({ userExperiments: {} }));
  // A new search would take them back to the top of the first page.
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(searches()).toHaveLength(1);
  expect(screen.getByText(/Anytime/)).toBeOnTheScreen();
  expect(screen.getByText(/^Showing/)).toBeOnTheScreen();
});

test('all-in prices are named beside the count, and explained once', async () => {
  const { marketplace } = await openExplore();
  await screen.findByText(/^Showing/);
  expect(screen.queryByText('Prices include all fees')).toBeNull();

  // Changes only the sandbox. The screen hears of it with the next search, which is why the place
  // changes after it.
  searchSettingsOf(marketplace.world).allInPricing = true;
  await searchAt(34.1, -118.3);
  await screen.findByText("Now you'll see one price for your Deze, all fees included.");
  // Includes elements hidden from accessibility, as the label may be while the explanation is
  // open.
  expect(screen.getAllByText('Prices include all fees', { hidden: true })).not.toHaveLength(0);

  // Opens the screen a second time, with the setting turned on again in the new sandbox. The label
  // returns but the explanation does not, so having seen it must be remembered outside the screen.
  // The wait gives it time to appear wrongly.
  await screen.unmountAsync();
  searchSettingsOf((await openExplore()).marketplace.world).allInPricing = true;
  await screen.findByText(/^Showing/);
  await searchAt(34.2, -118.3);
  await screen.findByText('Prices include all fees');
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(screen.queryByText(/^Now you'll see one price/)).toBeNull();
});

describe('a moved map', () => {
  const PASADENA = { currentLatitude: 34.15, currentLongitude: -118.14, address: 'Pasadena, CA' };

  async function moveAway() {
    searchStore.getState().setCachedLocation(PASADENA);
    const app = await openExplore();
    await screen.findByText(/^Showing/);
    const map = await screen.findByTestId('map', { hidden: true });
    const region = { latitude: 33.8, longitude: -118.2, latitudeDelta: 1.6, longitudeDelta: 1.6 };
    // Calls the map's handler directly, as there is no real map to drag. `isGesture` marks the
    // move as made by the user. The helper ends after the second search, so tests look at what
    // follows from index 2 on.
    act(() => map.props.onRegionChangeComplete(region, { isGesture: true }));
    await screen.findByText('Map area');
    await waitFor(() => expect(app.searches()).toHaveLength(2));
    return app;
  }

  test.each([
    ['the place that Home names', { comingFromHomePage: true }, 34.15],
    ['the same place, picked again', undefined, 34.16],
  ])('gives way to %s, searched once and no further than usual', async (_, params, latitude) => {
    const { navigation, searches } = await moveAway();
    // The wider radius fits the moved map. It has to fall back to the usual 30 miles once a place
    // is named, or the search there would reach too far.
    expect(searches()[1]?.filters).toContainEqual({ filter_key: 'distance', values: ['44', 'mi'] });

    await act(async () => {
      if (params) navigation.navigate(...(['ExploreTab', params] as never));
      else searchStore.getState().setCachedLocation({ ...PASADENA, currentLatitude: latitude });
    });
    await screen.findByText(/^Showing/);
    await act(() => new Promise((resolve) => setTimeout(resolve, 200)));

    expect(screen.queryByText('Map area')).toBeNull();
    expect(stored().searchInput?.input.latitude).toBe(latitude);
    // Comparing the whole rest of the list proves that exactly one search followed, and not one
    // for the place and another for the radius.
    expect(searches().slice(2)).toEqual([expect.objectContaining({ latitude })]);
    expect(searches()[2]?.filters).toContainEqual({ filter_key: 'distance', values: ['30', 'mi'] });
  });

  test("does not come back after a restart under its start's address", async () => {
    await moveAway();
    const copy = (await storage.getItem('search-store')) ?? '';

    // Loads the modules afresh, as a restart does. The new registry has its own storage, so the
    // copy is put there before the store is loaded and reads it. What comes back must be Pasadena
    // with its own coordinates, not those of the moved map under that address.
    await jest.isolateModulesAsync(async () => {
      await require('@/platform/storage').storage.setItem('search-store', copy);
      const restarted = require('@/core/stores/searchStore').searchStore;
      await waitFor(() => expect(restarted.getState().cachedLocation).toEqual(PASADENA));
    });
  });
});

test('a collection is named only while the search has its filters', async () => {
  await openExplore({ initialTab: 'tennis' });
  await screen.findByText(/^Showing/);
  const title = 'Clay courts';
  const filters = [
    { filter_key: 'court_surface', values: ['clay'] },
    { filter_key: 'space_type', values: ['tennis'] },
  ];
  const search_input = { space_type_slug: 'tennis', filters };
  // Starts from a new snapshot each time and adds to its filters, so the choices made before
  // remain.
  const choose = (choice: SelectedFilters) =>
    act(async () => {
      const snapshot = createQuickFilterSnapshot();
      commitDraftToStores({ ...snapshot, selectedFilters: { ...snapshot.selectedFilters, ...choice } });
    });

  await act(async () => {
    applyDiscoverySearch(search_input);
    useCategoriesEntryStore.getState().setSelectedCollection({ title, search_input });
  });
  expect(screen.getByText(title)).toBeOnTheScreen();
  // A deal narrows the collection further, so all its filters still hold and the title stays.
  await choose({ deal: true });
  expect(screen.getByText(title)).toBeOnTheScreen();
  // Surfaces are alternatives: another one lets other courts in.
  await choose({ court_surface: ['hardcourt', 'clay'] });
  expect(screen.queryByText(title)).toBeNull();
});

test('the filters and the waitlist of a search that outlived a sign-out are selected again', async () => {
  const first = await openExplore({ initialTab: 'nivlo' });
  await screen.findByText(/^Showing/);
  const { useCases } = useCategoryStore.getState();
  // Looks the use case up by its flag, so the test does not depend on which one has a waitlist.
  const slug = useCases.find(({ use_case }) => use_case.waitlistable)?.use_case.slug;
  const filters = [{ filter_key: 'distance', values: ['50', 'mi'] }];
  await act(async () => applyDiscoverySearch({ space_type_slug: 'nivlo', use_case_slug: slug, filters }));
  // Waits for the second search before leaving, so that it is the one to be taken up again.
  await waitFor(() => expect(first.searches()).toHaveLength(2));
  await screen.unmountAsync();

  // Empties what belongs to the user, while the search itself remains. The selected filters and
  // the waitlist then have to be derived from its input: `nivlo` as the space type and 50 as the
  // distance, without its unit.
  emptyUserStores();
  await openExplore();
  await screen.findByText(/^Showing/);

  expect(searchFilterStore.getState().selectedFilters).toEqual({ space_type: 'nivlo', distance: '50' });
  expect(useCategoryStore.getState().waitlistedUseCase?.use_case).toMatchObject({ slug });
});

test('behind the entry screen a failed search is repeated only for want of tabs', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  userStore.getState().setUserExperimentGroups({ search_v2_group: true });
  const { marketplace, searches } = await openExplore();
  await screen.findByText('Tennis');
  marketplace.faults.fail({ operation, times: 1 });
  await searchAt(34.1, -118.3);

  // Six seconds give a repeated search time to go out. The count stays at two, the first search
  // and the failed one, because the tabs are already there.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(searches()).toHaveLength(2);

  // Without space types the entry screen has no tabs to offer. They come back by themselves,
  // without a press on anything.
  await act(async () => useCategoryStore.getState().setSpaceTypes([]));
  await screen.findByText('Tennis');
});

test('while another category is searched, the former count keeps its noun', async () => {
  const { marketplace } = await openExplore();
  // Keeps the text exactly as shown, so the later check covers both the number and the noun.
  const count = (await screen.findByText(/^Showing \d+ spaces$/)).props.children;

  marketplace.faults.stall({ operation });
  await userEvent.press(screen.getByText('Tennis'));
  await screen.findByLabelText('Searching');
  // The tab is already on tennis, but the number still counts all spaces. Calling them courts
  // before the answer is there would be wrong.
  expect(screen.getByText(count)).toBeTruthy();

  await act(async () => marketplace.faults.clear());
  await screen.findByText(/^Showing \d+ courts$/);
});
