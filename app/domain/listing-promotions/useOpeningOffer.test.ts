import { restartApp } from '@testing/restartApp';
import { act, renderHook, waitFor } from '@testing-library/react-native';

function restart() {
  const { useOpeningOffer, forgetOpeningOffer } = restartApp<typeof import('./useOpeningOffer')>(() =>
    require('./useOpeningOffer'),
  );
  const open = (listingId?: number) => renderHook(() => useOpeningOffer(listingId)).result.current;
  function choose(isOn: boolean, listingId?: number) {
    const [, set] = open(listingId);
    act(() => set(isOn));
  }
  return { isOn: (listingId?: number) => open(listingId)[0], choose, forgetOpeningOffer };
}

test('an offer that was switched off stays off after a restart, for its draft alone, until that is live', async () => {
  const first = restart();
  for (const draft of [6, 7, 8, undefined]) first.choose(false, draft);
  first.choose(true, 8);

  const next = restart();
  await waitFor(() => expect([next.isOn(6), next.isOn(7)]).toEqual([false, false]));
  expect([next.isOn(8), next.isOn(9), next.isOn()]).toEqual([true, true, true]);
  next.forgetOpeningOffer(7);

  const last = restart();
  await waitFor(() => expect(last.isOn(6)).toBe(false));
  expect(last.isOn(7)).toBe(true);
});
