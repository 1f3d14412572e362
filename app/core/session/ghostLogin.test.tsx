import { renderWithApp } from '@testing/renderWithApp';
import { act, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import Toast from 'react-native-toast-message';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { simulator } from '@/platform/simulator';
import { storage } from '@/platform/storage';
import { getAccessToken } from './accessToken';
import { ghostLogin } from './ghostLogin';
import { getGhostUserStatus } from './ghostUser';
import { handleInvalidAuth } from './handleInvalidAuth';

const navigate = jest.spyOn(RootNavigation, 'navigate');
const hideToast = jest.spyOn(Toast, 'hide');
beforeEach(() => jest.clearAllMocks());

const start = () => renderWithApp(<View />, { as: 'guest' });

async function expectNobodySignedIn(token: string) {
  expect(await getAccessToken()).toBeUndefined();
  expect(await getGhostUserStatus()).toBe(false);
  expect(userStore.getState().user).toBeNull();
  expect(navigate).not.toHaveBeenCalled();
  expect(screen.queryByText('Ghosting into account...')).toBeNull();
  expect(JSON.stringify(simulator.calls('monitoring'))).not.toContain(token);
}

test("takes the place of the signed-in user, as a ghost, in the view of the token's owner", async () => {
  const { marketplace, fetch } = await start();
  await storage.setItem('left-behind', 'by the guest');

  await act(() => ghostLogin(marketplace.signIn('host')));

  expect(userStore.getState().user?.firstname).toBe('Daniel');
  expect(fetch.mock.lastCall?.[1].headers).toMatchObject({ mode: 'ghost' });
  expect(await storage.getItem('left-behind')).toBeNull();
  expect(appStore.getState().appView).toBe('host');
  expect(navigate.mock.calls).toEqual([['HostView']]);
  expect(hideToast).toHaveBeenCalled();
});

test('a refused token is forgotten, and the expired session has the last word', async () => {
  await start();
  await act(() => ghostLogin('from-long-ago'));

  await expectNobodySignedIn('from-long-ago');
  expect(await screen.findByText('Session expired, please login again.')).toBeOnTheScreen();
});

test('the expiry of the session before it does not sign the ghost out', async () => {
  const { marketplace } = await start();
  handleInvalidAuth({ errors: [{ message: 'Unauthenticated.' }] });

  await act(() => ghostLogin(marketplace.signIn('host')));
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));

  expect(userStore.getState().user?.firstname).toBe('Daniel');
  expect(await getGhostUserStatus()).toBe(true);
});

test('without a network the token is not kept for the next start', async () => {
  const { marketplace, fetch } = await start();
  const token = marketplace.signIn('host');
  fetch.mockRejectedValue(new TypeError('Network request failed'));

  await act(() => ghostLogin(token));
  await expectNobodySignedIn(token);
  expect(screen.getByText('Network error')).toBeOnTheScreen();
});
