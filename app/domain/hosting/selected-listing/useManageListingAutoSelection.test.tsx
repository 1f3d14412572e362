/*
 * Runs the selection hook against a sandbox server, with several screens mounted at once on one
 * GraphQL client. Each test first sets up the host's listings and the selection that the server
 * holds, then waits until the screens have settled, and only then picks, refetches or breaks
 * something. It judges the outcome by the id each screen shows and by the selection requests that
 * were sent. Changes to the sandbox's world reach the screens only through a later request.
 */
import { connectToSandbox, type SandboxOptions } from '@testing/connectToSandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { ListingStatus } from '../../../../sandbox/data/Listing';
import { demoUser, listingById } from '../../../../sandbox/data/lookups';
import { hostAnalyticsStore } from './hostAnalyticsStore';
import { listingStore } from './listingStore';
import { useManageListingAutoSelection } from './useManageListingAutoSelection';

type Options = Pick<SandboxOptions, 'answers'> & {
  routes?: (string | undefined)[];
  finished?: number[];
  isBroken?: boolean;
};

/** Several screens at once, one for each route. The server remembers listing 3. */
async function openScreens({
  routes = [undefined, undefined],
  finished = [1, 2, 3],
  isBroken,
  answers,
}: Options = {}) {
  const sandbox = await connectToSandbox({ as: 'host', answers });
  const { world, faults } = sandbox.marketplace;
  // Set before the first render, so that the very first load of the list already fails.
  if (isBroken) faults.fail({ operation: 'myPools' });
  const host = demoUser(world, 'host');
  host.selectedListingId = 3;

  // Changes the server's data only. Screens that are open keep their cached copy until something
  // fetches the list again.
  function finish(ids: number[]) {
    for (const listing of world.listings.filter(({ hostId }) => hostId === host.id)) {
      const isFinished = ids.includes(listing.id);
      listing.status = isFinished ? ListingStatus.Live : ListingStatus.Waitlisted;
      listing.onboardingPercent = isFinished ? 100 : 60;
    }
  }
  finish(finished);

  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLProvider client={sandbox.client}>{children}</GraphQLProvider>
  );
  // One component calls the hook once for each route, so `routes` must keep its length between
  // renders.
  const { result } = renderHook(
    () => routes.map((listingIdFromRoute) => useManageListingAutoSelection({ listingIdFromRoute })),
    { wrapper },
  );
  // Reads the latest render at each call. A result kept from before an update would hold old
  // values and functions.
  const screen = (index = 0) => {
    const opened = result.current[index];
    if (!opened) throw new Error(`There is no screen ${index}.`);
    return opened;
  };
  return {
    ...sandbox,
    finish,
    // A separate tree on the same client, so it starts from the lists that the first screens have
    // cached.
    openAnother: () => renderHook(() => useManageListingAutoSelection(), { wrapper }).result,
    screen,
    shown: () => result.current.map(({ selectedListingId }) => selectedListingId),
    // A failed load counts as settled too, since the hook then reports itself as initialized.
    settled: () => waitFor(() => expect(result.current.every((s) => s.initialized && !s.loading)).toBe(true)),
    // The ids sent are numbers, whereas the screens hold strings: '2' on a screen is 2 here.
    recorded: () => sandbox.sent('selectListing').map(({ variables }) => variables?.listingId),
  };
}

test('all screens open on what the server remembers, with one request, and follow a later pick', async () => {
  const { screen, shown, settled, sent, recorded } = await openScreens();
  await settled();
  expect(shown()).toEqual(['3', '3']);
  expect(sent('myPools')).toHaveLength(1);
  // Opening on the server's own selection must not send it back.
  expect(recorded()).toEqual([]);

  // Of two picks in a row the last one stays.
  await act(() => Promise.all(['1', '2'].map((id) => screen().persistSelectedListing(id))));
  await waitFor(() => expect(shown()).toEqual(['2', '2']));
  expect(recorded()).toEqual([1, 2]);
  expect([listingStore, hostAnalyticsStore].map((store) => store.getState().selectedListingId)).toEqual([
    '2',
    '2',
  ]);
});

test('a screen that opens later shows a known listing at once, and another if that is no longer one', async () => {
  const { settled, finish, openAnother, shown } = await openScreens();
  await settled();

  // The cache still has listing 3 as finished, so the new screen opens on it provisionally. The
  // server's answer makes it a draft, and the choice falls to 1, the first finished one.
  finish([1, 2]);
  const later = openAnother();
  expect(later.current).toMatchObject({ selectedListingId: '3', initialized: true, loading: false });
  await waitFor(() => expect(later.current.selectedListingId).toBe('1'));
  // The open screens keep 3 although it is a draft now: a selection is given up only when its
  // listing leaves the list, and drafts are part of that.
  expect(shown()).toEqual(['3', '3']);
});

test('after a save, a screen stays with its listing, also if another phone has selected one, and shows it anew', async () => {
  const { client, marketplace, screen, shown, settled } = await openScreens();
  await settled();
  const { world } = marketplace;
  // Set directly in the world, as another phone would do it, so this app has sent no request and
  // does not know of it.
  demoUser(world, 'host').selectedListingId = 2;
  listingById(world, 3).title = 'Lemon tub';
  await act(() => refreshHostListing(client, 3));
  await waitFor(() => expect(screen().allManageable.find(({ id }) => id === '3')?.title).toBe('Lemon tub'));
  expect(shown()).toEqual(['3', '3']);
});

test("a route's listing wins over the remembered one until the host picks another", async () => {
  // Listing 99 is not among the host's, so the second screen falls back to the remembered 3.
  const { screen, shown, settled } = await openScreens({ routes: ['2', '99'] });
  await settled();
  expect(shown()).toEqual(['2', '3']);

  await act(() => screen(1).persistSelectedListing('1'));
  // The first screen follows as well. It had overruled the server's 3 in favour of its route, but
  // 1 is a newer selection.
  await waitFor(() => expect(shown()).toEqual(['1', '1']));
});

test('with drafts only there is nothing to select, until one of them is finished', async () => {
  const { screen, shown, settled, finish, recorded } = await openScreens({ finished: [] });
  await settled();
  expect(screen()).toMatchObject({ shouldShowListingSelectorOnly: true, isResolvingSelection: false });
  // Returns early, because a draft is not selectable. Hence no request is recorded below.
  await act(() => screen().confirmCompleteListingSelection('1'));
  expect([shown(), recorded()]).toEqual([[undefined, undefined], []]);

  finish([2]);
  await act(() => screen().refetch());
  await waitFor(() => expect(shown()).toEqual(['2', '2']));
  // Both screens fill in the missing selection, but share one request for the same id, so 2 is
  // recorded once.
  await waitFor(() => expect(recorded()).toEqual([2]));
});

test('a listing that is gone gives way to another', async () => {
  const { marketplace, screen, shown, settled, recorded } = await openScreens();
  await settled();
  // Handing the listing to another host takes it off this host's list, while the server still
  // remembers 3 as selected.
  for (const listing of marketplace.world.listings) if (listing.id === 3) listing.hostId = 5;
  await act(() => screen().refetch());
  await waitFor(() => expect(shown()).toEqual(['1', '1']));
  // The replacement differs from what the server remembers, so it is recorded, unlike a selection
  // that only repeats it.
  await waitFor(() => expect(recorded()).toEqual([1]));
});

test('a list that fails to load says so, and the retry opens on the remembered listing', async () => {
  const { marketplace, screen, shown, settled, recorded } = await openScreens({ isBroken: true });
  await settled();
  // An empty list alone would look like a host without listings. The error tells the two apart.
  expect(screen()).toMatchObject({ allManageable: [], error: expect.anything() });

  marketplace.faults.clear();
  await act(() => screen().refetch());
  await waitFor(() => expect(shown()).toEqual(['3', '3']));
  expect(recorded()).toEqual([]);

  // A later failure takes nothing away.
  const { allManageable } = screen();
  marketplace.faults.fail({ operation: 'myPools' });
  await act(() => screen().refetch());
  // Once a list has loaded, a failed renewal is not reported as an error, and the selection stays.
  expect(screen()).toMatchObject({ selectedListingId: '3', error: undefined });
  expect(screen().allManageable).toEqual(allManageable);
});

test('a host without listings stays one while the list is renewed, and if it cannot be', async () => {
  const { marketplace, screen, settled } = await openScreens({ answers: { myPoolsQuery: [] } });
  await settled();
  const none = { initialized: true, loading: false, error: undefined };
  marketplace.faults.stall({ operation: 'myPools' });
  let renewal: Promise<void> | undefined;
  // The braces keep the promise from being returned. Otherwise `act` would wait for the stalled
  // request and the state in between could not be checked.
  await act(async () => {
    renewal = screen().refetch();
  });
  expect(screen()).toMatchObject(none);
  marketplace.faults.clear();
  marketplace.faults.fail({ operation: 'myPools' });
  await act(async () => renewal);
  expect(screen()).toMatchObject(none);
});

test('a refused pick changes nothing', async () => {
  const { screen, shown, settled } = await openScreens({ answers: { selectListing: { success: false } } });
  await settled();
  // The server answers without an error but with `success: false`, so the screen must not move to
  // listing 1.
  await act(() => screen().confirmCompleteListingSelection('1'));
  expect(shown()).toEqual(['3', '3']);
  // 'pool' is not a number, so the pick resolves to false before any request is made.
  expect(await screen().persistSelectedListing('pool')).toBe(false);
});
