import { renderWithApp } from '@testing/renderWithApp';
import { act, waitFor } from '@testing-library/react-native';
import { usePasses } from './usePasses';

const COURT = 2;
const current: { passes?: ReturnType<typeof usePasses> } = {};

function Probe() {
  current.passes = usePasses(COURT);
  return null;
}

test('a list from before a save does not bring the old pass back', async () => {
  const { marketplace } = await renderWithApp(<Probe />, { as: 'host' });
  await act(async () => current.passes?.initialize());
  const input = { listingId: COURT, type: 'ALL_ACCESS', maxGuests: 3 } as const;

  marketplace.faults.stall({ operation: 'hostPasses' });
  let reload: Promise<void> | undefined;
  await act(async () => {
    reload = current.passes?.initialize();
    await current.passes?.savePass({ variables: { input } });
  });
  const draft = marketplace.world.passes.findLast(
    ({ listingId, type }) => listingId === COURT && type === 'ALL_ACCESS',
  );
  // What the late list would say.
  if (draft) draft.maxGuests = 9;
  await act(async () => {
    marketplace.faults.clear();
    await reload;
  });
  await waitFor(() => expect(current.passes?.loadingPasses).toBe(false));
  expect(current.passes?.getPassByType('ALL_ACCESS')?.maxGuests).toBe(3);
});

test('new terms whose answer was lost are found out, so that the host can end their sale', async () => {
  const { marketplace } = await renderWithApp(<Probe />, { as: 'host' });
  await act(async () => current.passes?.initialize());
  const former = current.passes?.getPassByType('WEEKDAY')?.id;
  const input = { listingId: COURT, type: 'WEEKDAY', maxGuests: 3 } as const;

  marketplace.faults.lose({ operation: 'savePass', times: 1 });
  await act(async () => current.passes?.savePass({ variables: { input } }));
  await waitFor(() => expect(current.passes?.getPassByType('WEEKDAY')?.maxGuests).toBe(3));
  expect(current.passes?.getPassByType('WEEKDAY')?.id).not.toBe(former);
});
