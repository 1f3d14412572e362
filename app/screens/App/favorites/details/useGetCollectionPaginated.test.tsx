/*
 * Runs the paginated list hook against the sandbox marketplace and checks which rows it shows and
 * how many requests it sends. A probe publishes the hook's latest result to the module, and open()
 * prepares a list of known length before the probe mounts. Tests then change the list in two ways:
 * through the app's own functions, or directly in the sandbox, as a friend elsewhere would. Faults
 * make requests fail or hang, so that answers can be made to arrive late.
 */
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { act, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { setAccessToken } from '@/core/session/accessToken';
import { refreshUser } from '@/core/session/refreshUser';
import { isSaved } from '@/domain/favorites/favoriteRules';
import { useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { addToLists, createList, removeFromLists, renameList } from '@/domain/favorites/listChanges';
import { useGetCollections } from '@/domain/favorites/useGetCollections';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { isLive } from '../../../../../sandbox/data/Listing';
import { type FavoriteList, favoriteListsOf } from '../../../../../sandbox/favorites/favoriteLists';
import { useGetCollectionPaginated } from './useGetCollectionPaginated';

const QUERY = 'favCollection';
/**
 * Replaced at each render of the probe, so it must be read afresh after each wait and not kept in
 * a local.
 */
let result: ReturnType<typeof useGetCollectionPaginated>;

let openList: () => void;

/**
 * Loads the overview's lists beside the one list, as the store that the hearts are read from is
 * part of what is tested.
 */
function Probe() {
  useGetCollections();
  result = useGetCollectionPaginated({ collectionId: 1 });
  return null;
}

/**
 * Starts closed, so that a test can fill the list or set a fault before the first request goes
 * out.
 */
function Tab() {
  const [isOpen, setIsOpen] = useState(false);
  openList = () => setIsOpen(true);
  return isOpen && <Probe />;
}

/** The guest's own list, by default of more than two pages. */
async function open(count = 130) {
  const { marketplace, sent } = await renderWithApp(<Tab />, { as: 'guest' });
  const { world, faults } = marketplace;
  // The sandbox's own object and not a copy: what a test writes to it is what the next request
  // finds. It is the list with the id 1.
  const list = favoriteListsOf(world)[0] as FavoriteList;
  const live = world.listings.filter(isLive).map(({ id }) => id);
  list.listingIds = live.slice(0, count);
  act(openList);
  await waitFor(() => expect(shown()).toHaveLength(50));
  // The store must hold the lists, too, before a test changes them.
  await waitFor(() => expect(useFavoritesStore.getState().hasLoadedCollections).toBe(true));
  // Live listings outside the list, free to be added later.
  const others = live.slice(count);
  // asked gives the size of each request so far. It grows by 50 with each further page, so 100
  // stands for two pages.
  return { faults, list, others, asked: () => sent(QUERY).map(({ variables }) => variables?.first) };
}

const shown = () => result.data?.favCollection.listings.data.map(({ id }) => id) ?? [];
/**
 * Does not wait for the answer, which lets a test act while the page is still on its way.
 */
const loadMore = () => act(async () => void result.fetchMore());

// Of the four requests, 50 is the opening, the first 100 fails, the second is its retry, and 150
// is the one that hangs. The second call during the hang adds none.
test('a further page is asked for once at a time, and again after a failure', async () => {
  const { faults, asked } = await open();
  faults.fail({ operation: QUERY, times: 1 });
  await loadMore();
  await waitFor(() => expect(result.hasPageFailed).toBe(true));
  expect(result.error).toBeUndefined();
  expect(shown()).toHaveLength(50);

  await loadMore();
  await waitFor(() => expect(shown()).toHaveLength(100));
  expect(new Set(shown()).size).toBe(100);
  expect(result.hasPageFailed).toBe(false);

  faults.stall({ operation: QUERY, times: 1 });
  await loadMore();
  await loadMore();
  expect(result.loading).toBe(false);
  faults.clear();
  await waitFor(() => expect(shown().length).toBeGreaterThan(100));
  expect(asked()).toEqual([50, 100, 100, 150]);
});

// The stall catches one request only, so the filtered one that follows is answered first and the
// old page arrives after it.
test('a page that comes after the filters have changed is dropped', async () => {
  const { faults } = await open();
  faults.stall({ operation: QUERY, times: 1 });
  await loadMore();

  act(() => {
    useFindSpaceStore.getState().setSelectedGuests({ adults: 12, pets: 1 });
    useFindSpaceStore.getState().promoteFilters();
  });
  await waitFor(() => expect(result.loading).toBe(false));
  const filtered = shown();
  expect(filtered).not.toHaveLength(0);

  faults.clear();
  // Gives the late page time to do harm, since there is no change to wait for.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(shown()).toEqual(filtered);

  // The dropped page must not leave the hook believing that a load is still running.
  act(() => useFindSpaceStore.getState().reset());
  await waitFor(() => expect(shown()).toHaveLength(50));
  await loadMore();
  await waitFor(() => expect(shown()).toHaveLength(100));
});

/**
 * Checks that no id is missing, whatever the order. Rows carry their ids as text, the sandbox as
 * numbers.
 */
const holds = (ids: number[]) => expect([...shown()].map(Number)).toEqual(expect.arrayContaining(ids));

test('whoever takes listings out of a long list still gets to see all others', async () => {
  const { list, others } = await open(75);
  await act(() => removeFromLists(list.listingIds[0] as number, [1]));
  // Added behind the app's back, at the front, which shifts the rows that a next page would begin
  // with.
  list.listingIds.unshift(...others.slice(0, 20));
  await loadMore();
  // 75 less the one removed plus 20 added is 94, which fits into the 100 asked for.
  await waitFor(() => expect(shown()).toHaveLength(94));
  holds(list.listingIds);
});

test('what was added since is brought in, and what was only taken out stays', async () => {
  const { list, others, faults, asked } = await open(75);
  await loadMore();
  await waitFor(() => expect(shown()).toHaveLength(75));
  const [first = 0] = list.listingIds;
  await act(() => removeFromLists(first, [1]));
  await act(() => addToLists(first, [1]));
  await act(() => removeFromLists(first, [1]));
  // The row that was taken out is still shown, so putting it back needs no request either.
  expect(asked()).toEqual([50, 100]);
  expect(shown()).toHaveLength(75);

  // While the renewal hangs, the old rows stay and the hook does not report loading.
  faults.stall({ operation: QUERY, times: 1 });
  await act(() => addToLists(others[0] as number, [1]));
  expect(result.loading).toBe(false);
  expect(shown()).toHaveLength(75);
  faults.clear();
  await waitFor(() => expect(shown()[0]).toBe(String(others[0])));
  holds(list.listingIds);
  expect(asked()).toEqual([50, 100, 100]);
});

test('no change of the lists turns the prices into those for another party', async () => {
  const { list } = await open();
  act(() => {
    useFindSpaceStore.getState().setSelectedGuests({ adults: 12 });
    useFindSpaceStore.getState().promoteFilters();
  });
  await waitFor(() => expect(result.loading).toBe(false));
  const prices = () =>
    result.data?.favCollection.listings.data.map(({ pricing }) => pricing.discounted_price);
  const forTwelve = prices();

  // The changes build on each other, and the prices are compared after each one.
  for (const change of [
    () => removeFromLists(Number(list.listingIds[0]), [1]),
    () => renameList(1, 'Pool days'),
    () => createList('Gardens'),
  ]) {
    await act(change);
    expect(prices()).toEqual(forTwelve);
  }
});

test('a friend who has joined meanwhile costs no rows', async () => {
  const { list, asked } = await open();
  await loadMore();
  await waitFor(() => expect(shown()).toHaveLength(100));
  list.collaboratorIds = [20];
  // An id that no list has, so the change adds nothing to the list that is open.
  const gone = 999;
  await act(() => addToLists(1, [gone]));
  await waitFor(() => expect(result.data?.favCollection.collaborators.map(({ id }) => id)).toEqual([20]));
  expect(shown()).toHaveLength(100);
  // The friend became known without another request for the list itself, so the news came by
  // another query.
  expect(asked()).toEqual([50, 100]);
});

test('whoever comes back finds what friends have changed, and is where they were', async () => {
  const { list, others, faults, asked } = await open(75);
  await loadMore();
  await waitFor(() => expect(shown()).toHaveLength(75));
  const [saved = 0, friends = 0] = others;
  // Takes the 61st row, which lies on the second page, so a renewal of the first page alone would
  // miss it.
  const taken = list.listingIds.splice(60, 1);
  list.listingIds.unshift(friends);
  list.name = 'Pool days';

  // The guest's own one does not come, and nothing else goes.
  faults.fail({ operation: QUERY, times: 1 });
  await act(() => addToLists(saved, [1]));
  await waitFor(() => expect(asked()).toEqual([50, 100, 100]));
  expect(shown()).toHaveLength(75);
  expect(result.error).toBeUndefined();

  await comeToFront();
  await waitFor(() => expect(shown().slice(0, 2)).toEqual([saved, friends].map(String)));
  // 75, less the one taken, plus the friend's and the guest's own.
  expect(shown()).toHaveLength(76);
  expect(shown()).not.toContain(String(taken[0]));
  expect(result.data?.favCollection.name).toBe('Pool days');
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  // After the failed renewal, the return sends exactly one more, at the full size of 100.
  expect(asked()).toEqual([50, 100, 100, 100]);
});

// Both orders of the same two events. The stall has no limit on its times, so both are under way
// before either is answered, and 75 rows plus the friend's one must remain.
test.each([
  ['a return while a page is on its way', [loadMore, comeToFront]],
  ['a page that is asked for during a renewal', [comeToFront, loadMore]],
])('%s loses neither', async (_when, [first, second]) => {
  const { list, others, faults } = await open(75);
  const [friends = 0] = others;
  list.listingIds.unshift(friends);
  faults.stall({ operation: QUERY });
  await first?.();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  await second?.();
  faults.clear();
  await waitFor(() => expect(shown()).toHaveLength(76));
  holds(list.listingIds);
  expect(isSaved(useFavoritesStore.getState().collections, friends, 1)).toBe(true);
});

// Here the very first load fails, so there are no rows to keep and the error is set, unlike after
// a failed page.
test('a list that did not come is asked for again at the return', async () => {
  const { marketplace } = await renderWithApp(<Tab />, { as: 'guest' });
  marketplace.faults.fail({ operation: QUERY, times: 1 });
  act(openList);
  await waitFor(() => expect(result.error).toBeDefined());
  await comeToFront();
  await waitFor(() => expect(shown()).not.toHaveLength(0));
  expect(result.error).toBeUndefined();
});

test('a visitor who signs in learns what only members of the list may know', async () => {
  const { marketplace, client } = await renderWithApp(<Probe />);
  // Before the answer the value is undefined and not null, so this waits for the visitor's own
  // data.
  await waitFor(() => expect(result.data?.favCollection.invite_url).toBeNull());
  await act(async () => {
    await setAccessToken({ accessToken: marketplace.signIn('guest') });
    await refreshUser(client);
  });
  await waitFor(() => expect(result.data?.favCollection.invite_url).toContain('join-list'));
});

// Tries both directions, since a return must also empty a heart that a friend's removal has made
// untrue.
test('the hearts are those of the list at each return', async () => {
  const { list, others } = await open(75);
  const [friends = 0] = others;
  const isFilled = () => isSaved(useFavoritesStore.getState().collections, friends, 1);
  list.listingIds.unshift(friends);
  await comeToFront();
  await waitFor(() => expect(isFilled()).toBe(true));
  list.listingIds.shift();
  await comeToFront();
  await waitFor(() => expect(isFilled()).toBe(false));
});
