import { renderWithApp } from '@testing/renderWithApp';
import { act, waitFor } from '@testing-library/react-native';
import { setAccessToken } from '@/core/session/accessToken';
import { refreshUser } from '@/core/session/refreshUser';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { favoriteListsOf } from '../../../../../sandbox/favorites/favoriteLists';
import { useGetCollectionPaginated } from './useGetCollectionPaginated';

const QUERY = 'favCollection';
let result: ReturnType<typeof useGetCollectionPaginated>;

function Probe() {
  result = useGetCollectionPaginated({ collectionId: 1 });
  return null;
}

/** A list of more than two pages. */
async function open() {
  const { marketplace, sent } = await renderWithApp(<Probe />);
  const { world, faults } = marketplace;
  const [list] = favoriteListsOf(world);
  if (list) list.listingIds = world.listings.map(({ id }) => id).slice(0, 130);
  await waitFor(() => expect(result.loading).toBe(false));
  await act(async () => result.refetch());
  await waitFor(() => expect(shown()).toHaveLength(50));
  return { faults, pages: () => sent(QUERY).map(({ variables }) => variables?.page) };
}

const shown = () => result.data?.favCollection.listings.data.map(({ id }) => id) ?? [];
const loadMore = () => act(async () => void result.fetchMore());

test('a further page is asked for once at a time, and again after a failure', async () => {
  const { faults, pages } = await open();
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
  expect(pages()).toEqual([1, 1, 2, 2, 3]);
});

test('a page that comes after the filters have changed is dropped', async () => {
  const { faults } = await open();
  faults.stall({ operation: QUERY, times: 1 });
  let page: Promise<void> | undefined;
  await act(async () => {
    page = result.fetchMore();
  });

  act(() => {
    useFindSpaceStore.getState().setSelectedGuests({ adults: 12, pets: 1 });
    useFindSpaceStore.getState().promoteFilters();
  });
  await waitFor(() => expect(result.loading).toBe(false));
  const filtered = shown();
  expect(filtered).not.toHaveLength(0);

  faults.clear();
  await act(async () => page);
  expect(shown()).toEqual(filtered);

  act(() => useFindSpaceStore.getState().reset());
  await waitFor(() => expect(shown()).toHaveLength(50));
  await loadMore();
  await waitFor(() => expect(shown()).toHaveLength(100));
});

test('a visitor who signs in learns what only members of the list may know', async () => {
  const { marketplace, client } = await renderWithApp(<Probe />);
  await waitFor(() => expect(result.data?.favCollection.invite_url).toBeNull());
  await act(async () => {
    await setAccessToken({ accessToken: marketplace.signIn('guest') });
    await refreshUser(client);
  });
  await waitFor(() => expect(result.data?.favCollection.invite_url).toContain('join-list'));
});
