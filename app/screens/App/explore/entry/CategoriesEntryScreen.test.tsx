/*
 * Tests the entry screen of the search against a sandbox marketplace whose answers, faults and
 * settings each test controls. A press on the screen writes to the search and entry stores, so the
 * tests read those as well as what is rendered. The later tests follow what stays on screen while
 * a new answer is loading, has failed or is overdue.
 */
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { millisecondsInDay } from 'date-fns/constants';
import { toDayText } from '@/components/utils/time/serverTimes';
import { ExperimentGroups } from '@/core/flags/experiments';
import { searchStore } from '@/core/stores/searchStore';
import { userStore } from '@/core/stores/userStore';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { createList } from '@/domain/favorites/listChanges';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { setSearchSpaceType } from '@/domain/search/categories/setSearchSpaceType';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { searchSettingsOf } from '../../../../../sandbox/search/searchSettings';
import { CategoriesEntryScreen } from './CategoriesEntryScreen';
import { CategoriesEntryScreenTestIds as ids } from './CategoriesEntryScreenTestIds';

const entry = useCategoriesEntryStore.getState;
const input = () => useListingSearchStore.getState().searchInput?.input;
const button = (name: string) => screen.findByRole('button', { name });
/**
 * findAll waits for the carousels to load and rejects if no arrow comes, so this also serves as a
 * wait for the first answer.
 */
const firstArrow = async () => (await screen.findAllByTestId(ids.carouselArrow))[0] as never;

/**
 * One collection and one carousel without listings. Only the collection can be shown, and only to
 * a group that has collections.
 */
const withoutListings = {
  discovery: {
    trending_collections: [{ title: 'Warm water', search_input: { space_type_slug: 'nivlo' } }],
    carousels: [{ title: 'Top rated', search_input: {}, pools: [] }],
  },
};

// Runs after a failed test too, so the fake clock of the last test cannot leak into another.
afterEach(() => jest.useRealTimers());

/**
 * The stores are shared between the tests, so the entry state, the search and the experiment group
 * are set anew before each render.
 */
function open({ hasCollections = false, ...options }: SandboxOptions & { hasCollections?: boolean } = {}) {
  entry().clearEntryNavigation();
  useListingSearchStore.getState().setSearchInput({ input: {} });
  userStore.getState().setUserExperimentGroups({ [ExperimentGroups.SearchV2CollectionsOn]: hasCollections });
  return renderWithApp(
    <CollectionsDialogs>
      <CategoriesEntryScreen />
    </CollectionsDialogs>,
    options,
  );
}

test('a collection opens its search under its own title', async () => {
  await open({ hasCollections: true, answers: withoutListings });
  await userEvent.press(await button('Warm water'));

  expect(screen.queryByText('Top rated')).toBeNull();
  expect(input()?.space_type_slug).toBe('nivlo');
  expect(entry()).toMatchObject({
    hasAppliedDiscoverySearch: true,
    selectedCollection: { title: 'Warm water' },
  });
});

// Collections are off by default in `open` and the only carousel is empty, which leaves just the
// button to the results.
test('with nothing to show in their group, the guest is led on to the results', async () => {
  await open({ answers: withoutListings });
  await userEvent.press(await button('Search this area'));

  expect(screen.queryByText('Warm water')).toBeNull();
  expect(entry().hasAppliedDiscoverySearch).toBe(true);
});

test('another category reloads behind placeholders, and a failure is told once and can be retried', async () => {
  const { marketplace } = await open();
  await firstArrow();

  // With the answer held back, the screen must show the skeleton instead of the carousels of the
  // previous category.
  marketplace.faults.stall({ operation: 'discovery' });
  await act(async () => setSearchSpaceType('home'));
  expect(screen.getByTestId(ids.entryScreenSkeleton)).toBeOnTheScreen();

  await act(async () => marketplace.faults.clear());
  // Fails a single time, so the request for tennis meets the fault and the retry gets through.
  marketplace.faults.fail({ operation: 'discovery', times: 1, message: 'Out of ideas' });
  await act(async () => setSearchSpaceType('tennis'));
  const retry = await button('Try again');
  // The error's own message must not appear next to the retry button.
  expect(screen.queryByText('Out of ideas')).toBeNull();

  await userEvent.press(retry);
  await userEvent.press(await firstArrow());
  expect(input()?.space_type_slug).toBe('tennis');
  // A carousel's arrow leads to the results without a collection, so no collection title is set.
  expect(entry()).toMatchObject({ hasAppliedDiscoverySearch: true, selectedCollection: undefined });
});

test('a card keeps the distance and the price of its own search, whatever else names the listing', async () => {
  // Only the latitude varies: from 34.05 to 34.07 is about 2.2 km, enough to change the distances
  // on the cards.
  const moveTo = (currentLatitude: number) =>
    act(async () => searchStore.getState().setCachedLocation({ currentLatitude, currentLongitude: -118.24 }));
  // Reads the data handed to the horizontal list, not the rendered text, so the comparison covers
  // every field of the listings.
  async function firstRow() {
    const [section] = await screen.findAllByTestId(ids.carouselSection);
    return section?.parent?.findByProps({ horizontal: true }).props.data as { id: string }[];
  }
  await moveTo(34.05);
  const { marketplace } = await open({ as: 'guest' });
  const row = await firstRow();

  await moveTo(34.07);
  expect(await firstRow()).not.toEqual(row);
  // Back at the first position the row must equal the first one again, distances included.
  await moveTo(34.05);
  expect(await firstRow()).toEqual(row);

  // The price setting changes while the row is on screen, and the new list then names its first
  // listing again. Neither may alter the row, which belongs to the earlier search.
  searchSettingsOf(marketplace.world).allInPricing = true;
  await act(() => createList('Summer', Number(row[0]?.id)));
  expect(await firstRow()).toEqual(row);

  // Whoever joins a membership pays other fees. What is there stays until the new prices come.
  marketplace.faults.fail({ operation: 'discovery', times: 1 });
  await act(async () => userStore.getState().updateUser({ premium_state: 'ACTIVE' }));
  expect(screen.queryByTestId(ids.entryScreenSkeleton)).toBeNull();
  expect(await firstRow()).toEqual(row);
  // The fault was good for one request, so coming to the front can now bring the new prices, and
  // the row changes at last.
  await comeToFront();
  await waitFor(async () => expect(await firstRow()).not.toEqual(row));
});

test("the last day's suggestions stay until those of the new one come", async () => {
  // Month 6 is July, so the clock starts at noon on 2 July 2031. Microtasks and ticks stay real,
  // so that promises can still settle.
  jest.useFakeTimers({ now: new Date(2031, 6, 2, 12), doNotFake: ['queueMicrotask', 'nextTick'] });
  const today = () => `Free on ${toDayText(new Date())}`;
  // A function, so that each answer carries the day on which it is asked for.
  const discovery = () => ({ carousels: [], trending_collections: [{ title: today(), search_input: {} }] });
  const { marketplace, sent } = await open({ hasCollections: true, answers: { discovery } });
  const yesterday = today();
  await button(yesterday);

  marketplace.faults.fail({ operation: 'discovery', times: 1 });
  // Setting the time fires no timers by itself. The minute advanced next gives the screen the
  // chance to notice the new day.
  jest.setSystemTime(Date.now() + millisecondsInDay);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // The first request and the failed one for the new day: the old suggestion must outlast that
  // failure.
  expect(sent('discovery')).toHaveLength(2);
  expect(await button(yesterday)).toBeOnTheScreen();

  await comeToFront();
  expect(await button(today())).toBeOnTheScreen();
});
