/*
 * Runs the switch flow inside a bare component, against the app's sandbox, and checks which
 * listing is displayed and which the selector names. Picks go through the real handler, and
 * `faults` makes saving them fail or stall. Loading is left to the tests: each load waits in
 * `seen.loads` until `load` settles it. The order therefore matters: pick, then settle the load,
 * then look at what is shown and what the sandbox remembers.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { UNANSWERED } from '@/core/toast/tellRefusal';
import { useManageListingAutoSelection } from '@/domain/hosting/selected-listing/useManageListingAutoSelection';
import { demoUser } from '../../../sandbox/data/lookups';
import { useHostListingSwitchFlow } from './useHostListingSwitchFlow';

type Load = { listingId?: string; resolve(): void; reject(): void };
type Seen = { flow?: ReturnType<typeof useHostListingSwitchFlow>; loads: Load[] };

/** Its contents load when the test says so. */
function Screen({ seen }: { seen: Seen }) {
  const selection = useManageListingAutoSelection();
  const { selectedListingId: listingId } = selection;
  // Takes the id from the render it belongs to, so each load is recorded with the listing that was
  // selected when it was asked for.
  const refetchOnSwitch = () =>
    new Promise<void>((resolve, reject) => seen.loads.push({ listingId, resolve, reject }));
  const flow = useHostListingSwitchFlow({ ...selection, refetchOnSwitch });
  // Runs after every render, having no dependency list, so that `pick` calls the latest handler
  // and not one with old ids.
  useEffect(() => {
    seen.flow = flow;
  });
  return null;
}

/** On listing 1. */
async function openScreen() {
  const seen: Seen = { loads: [] };
  const { marketplace, sent } = await renderWithApp(<Screen seen={seen} />, { as: 'host' });
  const { faults, world } = marketplace;

  /** Where nothing is on its way, the switcher names the listing that is shown. */
  async function shows(displayedListingId: string, selectorListingId = displayedListingId) {
    // `shows('1', '2')` expects a running switch; `shows('2')` expects both ids to be 2 and none
    // running.
    const isListingSwitching = displayedListingId !== selectorListingId;
    await waitFor(() =>
      expect(seen.flow).toMatchObject({ displayedListingId, selectorListingId, isListingSwitching }),
    );
  }
  await shows('1');

  return {
    faults,
    shows,
    sent,
    pick: (id: string) => act(async () => seen.flow?.handleSelectListingId(id)),
    async load(listingId: string, outcome: 'resolve' | 'reject' = 'resolve') {
      // Looks at the newest load alone. Earlier ones may stay unsettled for good.
      await waitFor(() => expect(seen.loads.at(-1)?.listingId).toBe(listingId));
      await act(async () => seen.loads.at(-1)?.[outcome]());
    },
    remembered: () => `${demoUser(world, 'host').selectedListingId}`,
  };
}

test('the former listing stays until the next has loaded', async () => {
  const { pick, shows, load, remembered } = await openScreen();
  await pick('2');
  await shows('1', '2');
  await load('2');
  await shows('2');
  expect(remembered()).toBe('2');
});

test('a switch that was refused, or did not load, leads back and is told once', async () => {
  const { pick, shows, load, faults, remembered } = await openScreen();
  faults.fail({ operation: 'selectListing', times: 1 });
  await pick('2');
  await shows('1');
  expect(screen.getAllByText(UNANSWERED)).toHaveLength(1);

  // This time saving works and loading fails, so listing 1 has to be saved again before
  // `remembered` can give it.
  await pick('2');
  await load('2', 'reject');
  await shows('1');
  expect(remembered()).toBe('1');

  // No way back either: the screen says that this one did not load.
  await pick('2');
  // Set after the pick, to strike the save of listing 1 on the way back. The selection then stays
  // on 2.
  faults.fail({ operation: 'selectListing', times: 1 });
  await load('2', 'reject');
  await shows('2');
});

// The second row returns to the listing that is still selected, which is loaded again all the
// same. The third picks 2 twice, with 3 between.
test.each([
  { picks: ['2', '3'], ends: '3' },
  { picks: ['2', '1'], ends: '1' },
  { picks: ['2', '3', '2'], ends: '2' },
])('of $picks in quick succession, only the last is applied', async ({ picks, ends }) => {
  const { pick, shows, load, faults, sent, remembered } = await openScreen();
  faults.stall({ operation: 'selectListing' });
  for (const id of picks) await pick(id);
  faults.clear();
  await load(ends);
  await shows(ends);
  // Every pick is sent, also those overtaken, so the last one must be what the sandbox ends with.
  await waitFor(() => expect(sent('selectListing')).toHaveLength(picks.length));
  expect(remembered()).toBe(ends);
});

// The load of 2 is never settled. When saving 3 fails, the screen falls back to 2, which is
// selected by then, and not to 1, where the host began.
test('a host who turns to another listing while one loads never waits for the former', async () => {
  const { pick, shows, load, remembered, faults } = await openScreen();
  await pick('2');
  await waitFor(() => expect(remembered()).toBe('2'));
  faults.fail({ operation: 'selectListing', times: 1 });
  await pick('3');
  await shows('2');

  await pick('1');
  await load('1');
  await shows('1');
});
