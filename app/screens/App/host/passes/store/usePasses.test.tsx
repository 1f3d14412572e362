/*
 * Runs the `usePasses` hook in the app against a simulated marketplace, and checks which pass the
 * host sees when answers come late, get lost or list more than is on sale. A probe component hands
 * the hook's latest result to the tests through a shared variable. Each test calls `initialize`
 * first, because no passes are known before that.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, waitFor } from '@testing-library/react-native';
import { passesStore } from './passesStore';
import { usePasses } from './usePasses';

const COURT = 2;
/**
 * Replaced whenever the probe renders, so a test has to read it anew after each `act`. A result
 * kept from before still shows the older state.
 */
const current: { passes?: ReturnType<typeof usePasses> } = {};

function Probe() {
  current.passes = usePasses(COURT);
  return null;
}

test('a list from before a save does not bring the old pass back', async () => {
  const { marketplace } = await renderWithApp(<Probe />, { as: 'host' });
  await act(async () => current.passes?.initialize());
  const input = { listingId: COURT, type: 'ALL_ACCESS', maxGuests: 3 } as const;

  // The reload takes its moment before the save does, but its answer is held back. `setPasses`
  // then has to drop it as the older one.
  marketplace.faults.stall({ operation: 'hostPasses' });
  let reload: Promise<void> | undefined;
  await act(async () => {
    reload = current.passes?.initialize();
    await current.passes?.savePass({ variables: { input } });
  });
  const draft = marketplace.world.passes.findLast(
    ({ listingId, type }) => listingId === COURT && type === 'ALL_ACCESS',
  );
  // What the delayed list will say.
  if (draft) draft.maxGuests = 9;
  await act(async () => {
    marketplace.faults.clear();
    await reload;
  });
  await waitFor(() => expect(current.passes?.loadingPasses).toBe(false));
  // 3 came with the save. 9 would mean that the late list had overwritten it.
  expect(current.passes?.getPassByType('ALL_ACCESS')?.maxGuests).toBe(3);
});

test('new terms whose answer was lost are found out, so that the host can end their sale', async () => {
  const { marketplace } = await renderWithApp(<Probe />, { as: 'host' });
  await act(async () => current.passes?.initialize());
  const former = current.passes?.getPassByType('WEEKDAY')?.id;
  // The server cuts the space that a keyboard leaves behind a word.
  const input = { listingId: COURT, type: 'WEEKDAY', maxGuests: 3, description: 'Come and play ' } as const;

  // The save takes effect but its answer is dropped, so `keepPass` loads the list and looks for a
  // pass that holds the input. The trailing space is no obstacle, since `readTerms` trims both
  // descriptions.
  marketplace.faults.lose({ operation: 'savePass', times: 1 });
  const answer = await act(async () => current.passes?.savePass({ variables: { input } }));
  expect(answer).toMatchObject({ data: { savePass: { description: 'Come and play' } } });
  await waitFor(() => expect(current.passes?.getPassByType('WEEKDAY')?.maxGuests).toBe(3));
  expect(current.passes?.getPassByType('WEEKDAY')?.id).not.toBe(former);
});

test('a price that is staged as it was keeps what guests pay', async () => {
  await renderWithApp(<Probe />, { as: 'host' });
  await act(async () => current.passes?.initialize());
  const pass = current.passes?.getPassByType('WEEKDAY');
  if (!pass) throw new Error('The court sells no such pass.');
  const { id, price, fullPrice } = pass;
  await act(async () => current.passes?.addPendingPassChanges(id, { price }));
  expect(current.passes?.getPassByType('WEEKDAY')?.fullPrice).toEqual(fullPrice);

  // Only now does `getPassChanges` report a price, so the stored `fullPrice` no longer fits and is
  // blanked.
  await act(async () => current.passes?.addPendingPassChanges(id, { price: { ...price, amount: 5000 } }));
  expect(current.passes?.getPassByType('WEEKDAY')?.fullPrice).toBeNull();
});

test('where the server also lists what a pass has replaced, the host goes on with the one on sale, or the newest', async () => {
  await renderWithApp(<Probe />, { as: 'host' });
  await act(async () => current.passes?.initialize());
  const { getPasses, setPasses } = passesStore.getState();
  const passes = getPasses(COURT);
  const old = { id: 'old', state: 'INACTIVE', createdAt: '2020-01-01T00:00:00Z' } as const;
  const replaced = passes.map((pass) => ({ ...pass, ...old }));
  // The replaced passes come first, so simply taking the first of a type would pick the wrong one.
  act(() => setPasses(COURT, [...replaced, ...passes]));
  // The first is on sale, the second is not.
  for (const type of ['WEEKDAY', 'EARLY_BIRD'] as const)
    expect(current.passes?.getPassByType(type)).toEqual(passes.find((pass) => pass.type === type));
});
