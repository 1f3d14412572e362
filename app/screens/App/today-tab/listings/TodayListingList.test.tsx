/*
 * Tests the pool rows of the Home tab and their cards against a sandbox marketplace. Most tests
 * render one or two rows, set a place in the today tab store to start the searches, and then
 * compare the requests sent and the spoken labels of the cards. Faults set on the sandbox stall or
 * fail chosen requests, and have to be in place before the action that sends them. The last two
 * tests render ListingCard alone with made-up listings.
 */
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { addHours } from 'date-fns/addHours';
import { millisecondsInDay } from 'date-fns/constants';
import { useEffect } from 'react';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import type { DynamicSearchInput } from '@/core/graphql/generated';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { refreshUser } from '@/core/session/refreshUser';
import { searchStore } from '@/core/stores/searchStore';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { findPriceRow } from '@/domain/pricing/findPriceRow';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { searchTodayTabListings } from '@/domain/search/searchTodayTabListings';
import { searchListing } from '@/screens/App/debug/gallery/searchListing';
import { demoUser } from '../../../../../sandbox/data/lookups';
import { searchSettingsOf } from '../../../../../sandbox/search/searchSettings';
import { ListingCard } from './ListingCard';
import { TodayListingList } from './TodayListingList';

const operation = 'searchTodayTabListings';
const LOS_ANGELES = { latitude: 34.0522342, longitude: -118.2436849, address: 'Los Angeles, CA' };
const TORONTO = { latitude: 43.6665, longitude: -79.3345, address: 'Toronto, ON' };
const POPULAR = 'Popular spots near by';
const NEW = 'Newest on the block';

/**
 * The order matters: the popular row sends its search first, which the checks on sent requests and
 * the single fault of the failing row rely on.
 */
const showRows = (options?: SandboxOptions) =>
  renderWithApp(
    <>
      <TodayListingList searchType="popular" />
      <TodayListingList searchType="new" />
    </>,
    options,
  );

/**
 * Setting the place is what makes the rows search, as they skip their query without coordinates.
 */
const moveTo = (place: typeof LOS_ANGELES) =>
  act(async () => useTodayTabStore.getState().setLocation(place, true));
/**
 * Gives unwanted requests or redraws time to happen before a check that nothing changed. It waits
 * on a real timer, so under fake timers that nobody advances it would never end.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 200)));
/**
 * The placeholders are aria-hidden, so the query must be told to include hidden elements.
 */
const placeholders = () => screen.queryAllByTestId('today-listing-loading', { includeHiddenElements: true });
/**
 * A card's label holds its price and distance, so comparing labels detects a change in either.
 */
const labels = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel);

// The stores outlive a single test, so the pricing flag a row has set must be put back, along with
// the spies and the clock.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  searchStore.setState({ allInPricing: false });
});

test('nothing without a place; with one, first placeholders, then pools that open their page', async () => {
  const { sent, marketplace } = await showRows();
  await settle();
  expect(sent(operation)).toEqual([]);
  expect(screen.queryByText(POPULAR)).toBeNull();

  // Holds the answers back, so the loading state lasts long enough to be checked.
  marketplace.faults.stall({ operation });
  await moveTo(LOS_ANGELES);
  expect(screen.getByText(POPULAR)).toBeTruthy();
  // Two rows with two placeholders each.
  expect(placeholders()).toHaveLength(4);

  await act(async () => marketplace.faults.clear());
  await waitFor(() => expect(placeholders()).toEqual([]));
  // Matching against an array also fixes its length: exactly one request per row.
  expect(sent(operation)).toMatchObject([
    { variables: { input: { latitude: LOS_ANGELES.latitude } } },
    { variables: { input: { use_case_slugs: ['new'] } } },
  ]);

  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  fireEvent.press(screen.getAllByRole('button')[0] as never);
  expect(navigate).toHaveBeenCalledWith('PoolDetailsLong', { poolId: expect.any(String), isSearched: false });
});

test('a row that fails costs only itself, without a word, and comes when the guest comes back', async () => {
  const { marketplace, sent } = await showRows();
  // With times: 1 only the first request fails, which is that of the popular row.
  marketplace.faults.fail({ operation, times: 1, message: 'Out of pools.' });
  await moveTo(LOS_ANGELES);

  await waitFor(() => expect(placeholders()).toEqual([]));
  expect(screen.queryByText(POPULAR)).toBeNull();
  expect(screen.getByText(NEW)).toBeTruthy();
  expect(screen.queryByText('Out of pools.')).toBeNull();

  // Stalling the retry shows that the row stays hidden while it asks again, rather than bringing
  // back its title and placeholders.
  marketplace.faults.stall({ operation });
  await comeToFront();
  await settle();
  expect(screen.queryByText(POPULAR)).toBeNull();
  await act(async () => marketplace.faults.clear());
  expect(await screen.findByText(POPULAR)).toBeTruthy();

  // The row has recovered, so another return sends nothing: two first requests and one retry make
  // three.
  await comeToFront();
  await settle();
  expect(sent(operation)).toHaveLength(3);
});

test.each([
  ['a visitor', undefined],
  ['a member', 'guest' as const],
])('where prices include all fees, a card and its page name the same to %s', async (_, as) => {
  const { marketplace, client } = await renderWithApp(<TodayListingList searchType="popular" />, { as });
  // Set before the place, so that the very first search already answers with fees included.
  searchSettingsOf(marketplace.world).allInPricing = true;
  if (as) demoUser(marketplace.world, as).membership = { kind: 'SUMMER', active: true };
  await moveTo(LOS_ANGELES);
  await waitFor(() => expect(labels()).not.toEqual([]));

  const [card] = labels();
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  fireEvent.press(screen.getAllByRole('button')[0] as never);
  const [, opened] = navigate.mock.lastCall as unknown as [string, { poolId: string }];
  // Asks for the price as the pool's page does, through the same client, for the pool the press
  // has just opened.
  const page = renderHook(() => usePricingDetails({ listingId: opened.poolId }), {
    wrapper: ({ children }) => <GraphQLProvider client={client}>{children}</GraphQLProvider>,
  });
  await waitFor(() => expect(page.result.current.pricing).not.toEqual([]));
  // A missing row gives 0, and the check for "$0/hr" then fails instead of passing unnoticed.
  const price = findPriceRow(page.result.current.pricing, 1)?.modified_price ?? 0;
  expect(card).toContain(`$${Math.round(price)}/hr`);
});

test('prices with all fees change with the membership', async () => {
  const { marketplace, client } = await renderWithApp(<TodayListingList searchType="popular" />, {
    as: 'guest',
  });
  searchSettingsOf(marketplace.world).allInPricing = true;
  await moveTo(LOS_ANGELES);
  await waitFor(() => expect(labels()).not.toEqual([]));
  const [before] = labels();
  // Changes only the sandbox's data; the app learns of it through refreshUser below, and the new
  // fee terms make the row reload.
  demoUser(marketplace.world, 'guest').membership = { kind: 'SUMMER', active: true };
  await act(async () => void (await refreshUser(client)));
  await waitFor(() => expect(labels()[0]).not.toBe(before));
});

test('a new day asks once for its own prices, behind those of the last', async () => {
  // Starts at noon on 2 July 2031, as months count from 0. Microtasks and nextTick stay real so
  // that promises can still resolve.
  jest.useFakeTimers({ now: new Date(2031, 6, 2, 12), doNotFake: ['queueMicrotask', 'nextTick'] });
  const { marketplace, sent } = await renderWithApp(<TodayListingList searchType="popular" />);
  const { world, faults } = marketplace;
  // Moving the clock fires no timers by itself, so a minute of them is run afterwards to let the
  // app notice the new day.
  const beginDay = () => {
    jest.setSystemTime(Date.now() + millisecondsInDay);
    return act(() => jest.advanceTimersByTimeAsync(60_000));
  };
  await moveTo(LOS_ANGELES);
  await waitFor(() => expect(placeholders()).toEqual([]));
  const shown = labels();
  expect(sent(operation)).toHaveLength(1);

  searchSettingsOf(world).allInPricing = true;
  // The first new day's request fails: it still counts as sent, but the old prices stay and no
  // second attempt follows that day.
  faults.fail({ operation, times: 1 });
  await beginDay();
  expect(sent(operation)).toHaveLength(2);
  expect(labels()).toEqual(shown);

  // The next day brings the third request, whose answer carries the prices with fees and sets the
  // flag in the search store.
  await beginDay();
  await waitFor(() => expect(labels()).not.toEqual(shown));
  expect(sent(operation)).toHaveLength(3);
  expect(searchStore.getState().allInPricing).toBe(true);
});

test('the pools of the last place do not come late, and its categories neither', async () => {
  const { marketplace } = await showRows();
  // Two stalls catch both rows' searches for Los Angeles, while those for Toronto get through.
  marketplace.faults.stall({ operation, times: 2 });
  await moveTo(LOS_ANGELES);
  await moveTo(TORONTO);
  await waitFor(() => expect(placeholders()).toEqual([]));
  const shown = labels();
  const { useCases } = useCategoryStore.getState();
  expect(shown).not.toEqual([]);
  expect(useCases).not.toEqual([]);

  // Releases the answers for Los Angeles only now, when Toronto's pools are already on show.
  await act(async () => marketplace.faults.clear());
  await settle();
  expect(labels()).toEqual(shown);
  // Compares by identity, so even storing an equal list again would fail.
  expect(useCategoryStore.getState().useCases).toBe(useCases);
});

/**
 * Stands in for the Explore screen by setting a search id, which is what keeps the row from
 * sharing its categories.
 */
function Explore() {
  const { setSearchId } = useSearchAnalytics();
  useEffect(() => setSearchId('7'), [setSearchId]);
  return null;
}

test('the categories of a search on Explore stay', async () => {
  await renderWithApp(
    <>
      <Explore />
      <TodayListingList searchType="popular" />
    </>,
  );
  const { useCases } = useCategoryStore.getState();
  await moveTo(LOS_ANGELES);
  await waitFor(() => expect(labels()).not.toEqual([]));
  expect(useCategoryStore.getState().useCases).toBe(useCases);
});

test('a search around another point leaves the distances from here', async () => {
  const { client, sent } = await showRows();
  await moveTo(LOS_ANGELES);
  await waitFor(() => expect(placeholders()).toEqual([]));
  const shown = labels();

  // As Explore does when its map is moved.
  const input = sent(operation)[0]?.variables.input as DynamicSearchInput;
  // A tenth of a degree of latitude is about 7 miles, well within the row's 30 mile filter, so
  // both searches can find the same pools at different distances.
  const nearBy = { ...input, latitude: LOS_ANGELES.latitude + 0.1 };
  await act(() => client.query({ query: searchTodayTabListings, variables: { input: nearBy } }));
  await settle();
  expect(labels()).toEqual(shown);
});

test('a card says in one label all that it shows', async () => {
  // The rating of 4.87 is rounded to 4.9, one guest is named in the singular, and the year 2099
  // keeps the day beyond the three-week limit.
  const listing = searchListing(
    { max_guests: 1, rating: 4.87, review_count: 12, next_available_day: '2099-08-03' },
    { price: 80 },
  );
  await renderWithApp(<ListingCard listing={listing} cardWidth={300} />);

  expect(labels()).toEqual([
    'Palm Court, 2.5 mi away, 1 guest, rated 4.9 in 12 reviews, $60/hr instead of $80/hr, Next available date August 3',
  ]);
});

test('a card warns of the next free day once that is three full weeks off', async () => {
  // The two cases are 501.6 and 506.4 hours ahead, on either side of the limit of 504, with enough
  // margin for the time rendering takes.
  const inDays = (days: number) => addHours(new Date(), days * 24).toISOString();
  await renderWithApp(
    <>
      <ListingCard listing={searchListing({ next_available_day: inDays(20.9) })} cardWidth={300} />
      <ListingCard listing={searchListing({ next_available_day: inDays(21.1) })} cardWidth={300} />
    </>,
  );

  expect(labels().map((label) => /Next available/.test(label))).toEqual([false, true]);
});
