/*
 * Runs the component against a sandbox marketplace and watches the user store and the recorded
 * requests. Sign-in, sign-out, a cleared cache and stalled or failing answers drive the loaders,
 * which must keep the store to its current user without asking endlessly. The last test also marks
 * a popup as seen through `useSeePopup`. Order matters throughout: what the server should answer
 * is arranged before the step that makes the component ask again.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { setAccessToken } from '@/core/session/accessToken';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import { userStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { groupChoicesOf } from '../../../sandbox/accounts/experiments';
import { offerPopups } from '../../../sandbox/accounts/popups';
import { refuse } from '../../../sandbox/context';
import { demoUser } from '../../../sandbox/data/lookups';
import type { Marketplace } from '../../../sandbox/marketplace';
import { ExperimentsAndPopups } from './ExperimentsAndPopups';
import { PopupNames } from './PopupNames';
import { useSeePopup } from './useSeePopup';

// The toasts of the failing answers would outlive the tests.
jest.mock('@/core/toast/showToast');

const store = () => userStore.getState();
/**
 * Waits in real time, so that answers and the store changes they cause can run their course before
 * something is counted.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 300)));
const timesAsked = ({ requests }: Marketplace, name: string) =>
  requests.filter(({ operationName }) => operationName === name).length;

test("nothing of one user's groups and popups is left for the next", async () => {
  const { marketplace, client } = await renderWithApp(<ExperimentsAndPopups />, { as: 'guest' });
  await waitFor(() => expect(store().isUserInExperiment('search_v2')).toBe(true));
  await settle();

  await act(async () => handleLogout());
  await waitFor(() => expect(store().userExperimentGroups).toEqual({}));

  const userId = demoUser(marketplace.world, 'host').id;
  // Groups and popups are given to the host before the sign-in, because the changed user id
  // triggers the reload that fetches them.
  groupChoicesOf(marketplace.world).push({ userId, group: 'search_v2_control' });
  offerPopups(marketplace.world, userId, ['offseason']);
  await setAccessToken({ accessToken: marketplace.signIn('host') });
  await act(() => refreshUser(client));

  await waitFor(() => expect(store().userPopups).toMatchObject([{ name: 'offseason', isSeen: false }]));
  await waitFor(() => expect(store().isUserInExperimentGroup('search_v2_control')).toBe(true));
  // The exact comparison would reveal an experiment left from the guest. A control group stores
  // false for its experiment, while the group itself is stored as true.
  expect(store().userExperiments).toEqual({
    booking_invites: true,
    booking_timeslots: true,
    search_v2: false,
  });
});

test("a slow answer for one user does not replace the next one's", async () => {
  const { marketplace, client } = await renderWithApp(<ExperimentsAndPopups />, { as: 'guest' });
  await settle();
  const asked = timesAsked(marketplace, 'getPopups');
  marketplace.faults.stall({ operation: 'getPopups', times: 1 });
  await act(() => client.clearStore());
  // The stalled request must be the guest's. Signing in before it is sent would stall the host's
  // instead.
  await waitFor(() => expect(timesAsked(marketplace, 'getPopups')).toBe(asked + 1));

  offerPopups(marketplace.world, demoUser(marketplace.world, 'host').id, ['offseason']);
  await setAccessToken({ accessToken: marketplace.signIn('host') });
  await act(() => refreshUser(client));
  await settle();
  // Should the guest's answer come through now, the host's newer request has already made it late,
  // and it is dropped.
  marketplace.faults.clear();
  await settle();

  expect(store().userPopups).toMatchObject([{ name: 'offseason' }]);
});

const failing = () => refuse('Not now.');

// The last column is what the store holds afterwards: a null answer is stored as an empty list,
// whereas a failed one stores nothing and leaves undefined.
test.each([
  ['both answer null', { getPopups: null, getUserExperiments: null }, []],
  ['the experiments fail', { getPopups: [], getUserExperiments: failing }, []],
  ['the popups fail', { getPopups: failing }, undefined],
  ['both fail', { getPopups: failing, getUserExperiments: failing }, undefined],
])(
  'loading comes to rest when %s; the next change asks only for what is missing',
  async (_, answers, popups) => {
    const { marketplace } = await renderWithApp(<ExperimentsAndPopups />, { as: 'guest', answers });
    await waitFor(() => expect(timesAsked(marketplace, 'getPopups')).toBeGreaterThan(0));
    await settle();
    await settle();
    expect(store().userPopups).toEqual(popups);
    const asked = timesAsked(marketplace, 'getPopups');
    // Storing one answer changes the store, which asks again for the other if that is missing. A
    // failure by itself changes nothing there, so the requests stay few.
    expect(Math.max(asked, timesAsked(marketplace, 'getUserExperiments'))).toBeLessThanOrEqual(3);

    // The user's id stays the same, so this does not reload everything. An empty list counts as
    // loaded; only undefined popups are asked for once more.
    act(() => store().updateUser({ firstname: 'Mia' }));
    await settle();
    expect(timesAsked(marketplace, 'getPopups')).toBe(popups ? asked : asked + 1);
  },
);

let seePopup: ReturnType<typeof useSeePopup>;

function Screen() {
  const latest = useSeePopup();
  // Without a dependency list this runs after every render, so the test calls the latest version
  // of the hook's function from outside React.
  useEffect(() => {
    seePopup = latest;
  });
  return <ExperimentsAndPopups />;
}

test('a popup is seen only once the server knows it, and then stays away', async () => {
  const { marketplace, client } = await renderWithApp(<Screen />, { as: 'guest', isTerse: true });
  const see = () => seePopup.setPopupValue(PopupNames.GUEST_REFERRAL);
  await waitFor(() => expect(store().userPopups).toBeDefined());
  await settle();
  expect(timesAsked(marketplace, 'getPopups')).toBe(1);
  offerPopups(marketplace.world, demoUser(marketplace.world, 'guest').id, ['guest_referral']);
  // The popup was offered after the first load. Clearing the cache makes the component ask again
  // and find it.
  await act(() => client.clearStore());
  await waitFor(() => expect(store().userSeenPopup('guest_referral')).toBe(false));

  marketplace.faults.fail({ operation: 'setPopupVal', times: 1, message: 'Not now.' });
  // The refusal reaches the caller as a rejection, without a toast, and the popup remains unseen.
  await act(() => expect(see()).rejects.toThrow('Not now.'));
  expect(showToast).not.toHaveBeenCalled();
  expect(store().userSeenPopup('guest_referral')).toBe(false);

  await act(see);
  await act(see);
  await act(() => seePopup.setPopupValue(PopupNames.NIVLO));
  expect(store().userSeenPopup('guest_referral')).toBe(true);
  // One refused request and one that succeeded. Neither the repeated call nor the popup that this
  // user was not offered adds another.
  expect(timesAsked(marketplace, 'setPopupVal')).toBe(2);

  await act(() => client.clearStore());
  // Loaded popups are always stored as unseen, so it stays away only because the server no longer
  // lists it.
  await waitFor(() => expect(store().userPopups).toEqual([]));
});
