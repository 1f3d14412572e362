import { connectToSandbox, type SandboxOptions } from '@testing/connectToSandbox';
import { waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { gql } from '@/core/graphql/gql';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { LinkHandler } from '@/core/links/LinkHandler';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { endFormerPushes } from '@/core/notifications/formerPushes';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { logOut } from '@/domain/account/logOut';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';
import { markPromotionUnlockedSheetPending } from '@/domain/referrals/promotionUnlockedSheet';
import { secureStore } from '@/platform/secureStore';
import { simulator } from '@/platform/simulator';
import { storage } from '@/platform/storage';
import { demoUser } from '../../../sandbox/data/lookups';
import { deviceOwnersOf } from '../../../sandbox/resolvers/deviceTokens';
import { cleanUpAccessToken, getAccessToken, setAccessToken } from './accessToken';
import { CacheKey, makeCachedQuery } from './cachedQuery';
import { getMe } from './getMe';
import { getGhostUserStatus, setGhostUserStatus } from './ghostUser';
import { handleAuthStatus } from './handleAuthStatus';
import { handleLogout } from './handleLogout';
import { refreshUser } from './refreshUser';
import { refreshUserCache } from './refreshUserCache';

const user = () => userStore.getState().user;
const spyOnNavigation = () => jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
const spyOnToasts = () => jest.spyOn(Toast, 'show').mockImplementation(() => {});

afterEach(() => jest.restoreAllMocks());

describe('the sign-in check', () => {
  test('asks for tracking consent on the intro screen while the platform still may', async () => {
    const { client } = await connectToSandbox();
    const navigate = spyOnNavigation();
    simulator.set({ trackingConsent: 'undetermined' });
    await handleAuthStatus(client);
    expect(navigate.mock.calls).toEqual([['IntroScreen', { askForConsent: true }]]);
  });

  test('does not wait for the server when the user was restored', async () => {
    const { client, marketplace } = await connectToSandbox({ as: 'host' });
    const navigate = spyOnNavigation();
    marketplace.faults.stall();
    await handleAuthStatus(client);
    expect(navigate.mock.calls).toEqual([['HostView']]);
  });

  test('forgets a stored user whose token is gone', async () => {
    const { client } = await connectToSandbox({ as: 'guest' });
    await cleanUpAccessToken();
    await handleAuthStatus(client);
    expect(user()).toBeNull();
  });

  test('opens no home for a session that ended while its user was on the way', async () => {
    const { client, marketplace } = await connectToSandbox();
    const navigate = spyOnNavigation();
    await setAccessToken({ accessToken: marketplace.signIn('guest') });
    marketplace.faults.stall();
    const check = handleAuthStatus(client);
    await waitFor(() => expect(marketplace.requests).toHaveLength(1));

    await cleanUpAccessToken();
    marketplace.faults.clear();
    await check;

    expect(navigate.mock.calls).toEqual([['IntroScreen', expect.anything()]]);
  });

  test('goes on when the user arrived but the storage is full', async () => {
    const { client, marketplace } = await connectToSandbox();
    const navigate = spyOnNavigation();
    await setAccessToken({ accessToken: marketplace.signIn('guest') });
    jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('The disk is full'));
    await handleAuthStatus(client);
    expect(navigate.mock.calls).toEqual([['GuestView']]);
  });
});

test('sign-out leaves nothing of the user for the next one', async () => {
  const { client } = await connectToSandbox({ as: 'guest' });
  const userId = String(user()?.id);
  await setGhostUserStatus(true);
  await markPromotionUnlockedSheetPending(userId, '77');
  useToDoStore.getState().setListings([{ id: '1', title: "Maya's pool", status: 1 }]);

  handleLogout();

  expect(await getAccessToken()).toBeUndefined();
  await waitFor(async () => expect(await secureStore.getItem('accessToken')).toBeNull());
  expect(user()).toBeNull();
  expect(client.readQuery({ query: getMe })).toBeNull();
  expect(await getGhostUserStatus()).toBe(false);
  const stored = await Promise.all((await storage.getAllKeys()).map(storage.getItem));
  expect(stored.join()).not.toMatch(/Maya|77/);
  // A web page in the app would still know them.
  expect(simulator.calls('webView', 'clearCookies')).toHaveLength(1);
});

describe('logging out', () => {
  async function signInWithPushes(options?: SandboxOptions) {
    const { marketplace } = await connectToSandbox({ as: 'guest', ...options });
    simulator.set({ pushPermission: 'authorized' });
    await LinkHandler.handleDeviceToken();
    expect(deviceOwnersOf(marketplace.world).size).toBe(1);
    return marketplace;
  }

  test("ends the user's pushes, however late the server answers, and leaves the next user signed in", async () => {
    let now = new Date('2027-06-01T12:00:00Z');
    const marketplace = await signInWithPushes({ now: () => now });
    // By now the server answers with a new access token.
    now = new Date('2027-06-03T12:00:00Z');
    marketplace.faults.stall();
    await logOut();
    expect(await getAccessToken()).toBeUndefined();

    const next = { accessToken: marketplace.signIn('host') };
    await setAccessToken(next);
    marketplace.faults.clear();
    await endFormerPushes();
    expect(deviceOwnersOf(marketplace.world).size).toBe(0);
    expect(await getAccessToken()).toEqual(next);
  });

  test('takes the notifications off the shade, and the phone off the push service', async () => {
    await signInWithPushes();
    await logOut();
    await endFormerPushes();
    expect(simulator.calls('localNotifications', 'dismissAll')).toHaveLength(1);
    expect(simulator.calls('push', 'deleteToken')).toHaveLength(1);
  });
});

test('a profile that arrives after its session has ended is dropped', async () => {
  const { client, marketplace } = await connectToSandbox();
  await setAccessToken({ accessToken: marketplace.signIn('guest') });
  marketplace.faults.stall();
  const late = refreshUser(client);
  await waitFor(() => expect(marketplace.requests).toHaveLength(1));

  await cleanUpAccessToken();
  marketplace.faults.clear();
  await late;

  expect(user()).toBeNull();
  expect(await storage.getItem(CacheKey.Me)).toBeNull();
});

test('a slow removal does not delete the token stored after it', async () => {
  const { removeItem } = secureStore;
  jest.spyOn(secureStore, 'removeItem').mockImplementation(async (key) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    return removeItem(key);
  });
  await Promise.all([cleanUpAccessToken(), setAccessToken({ accessToken: 'next' })]);
  expect(await secureStore.getItem('accessToken')).toBe('next');
  await cleanUpAccessToken();
});

test('two refusals of the token at once end the session once, and keep the region', async () => {
  const { client, marketplace } = await connectToSandbox({ as: 'guest' });
  const toasts = spyOnToasts();
  localeStore.getState().setRegion('CA');
  await storage.setItem('anything', 'else');
  marketplace.faults.unauthenticated();

  const [{ error }] = await Promise.all([
    client.query({ query: featureFlagsQuery, errorPolicy: 'all' }),
    refreshUser(client).catch(() => {}),
  ]);
  // A screen whose save was refused adds no words of its own.
  expect(tellRefusal({ error })).toBe(true);
  await waitFor(() => expect(toasts).toHaveBeenCalled());

  expect(toasts.mock.calls).toMatchObject([[{ text1: 'Session expired, please login again.' }]]);
  expect(user()).toBeNull();
  expect(await storage.getAllKeys()).toEqual(['region']);
});

test("a late refusal of the former user's token leaves the next user signed in", async () => {
  const { client, marketplace } = await connectToSandbox({ as: 'guest' });
  marketplace.faults.stall({ operation: 'touch', ms: 300 });
  marketplace.faults.unauthenticated({ operation: 'touch' });
  const late = client.mutate({ mutation: gql`mutation touch { __typename }` });
  await waitFor(() => expect(marketplace.requests.at(-1)?.operationName).toBe('touch'), { interval: 5 });

  handleLogout();
  await setAccessToken({ accessToken: 'next' });
  await expect(late).rejects.toThrow('Unauthenticated.');

  expect(await getAccessToken()).toEqual({ accessToken: 'next' });
});

test('what is loaded after a change stays, though an older answer comes later', async () => {
  const { client, marketplace } = await connectToSandbox({ as: 'guest' });
  marketplace.faults.delay({ operation: 'getMe', times: 1, ms: 50 });
  const before = refreshUser(client);
  await waitFor(() => expect(marketplace.requests.at(-1)?.operationName).toBe('getMe'), { interval: 5 });

  demoUser(marketplace.world, 'guest').credit = 7700;
  await refreshUserCache();
  await before;

  expect(user()?.credit_balance).toBe(77);
  expect(await storage.getItem(CacheKey.Me)).toMatch('"credit_balance":77');
});

test('what the app has changed since the question wins over the answer, in the stored copy too', async () => {
  const { client, marketplace } = await connectToSandbox({ as: 'guest' });
  const askedBefore = nextMoment();
  marketplace.faults.delay({ operation: 'getMe', times: 1, ms: 50 });
  const asked = refreshUser(client);
  await waitFor(() => expect(marketplace.requests.at(-1)?.operationName).toBe('getMe'), { interval: 5 });

  userStore.getState().updateUser({ description: 'Just saved' });
  appStore.getState().setHasUnreadMessages(true);
  // An older answer is no change.
  userStore.getState().updateUser({ description: 'Old', firstname: 'Old' }, askedBefore);
  await asked;

  const record = { description: 'Just saved', firstname: 'Maya' };
  expect(user()).toMatchObject(record);
  expect(appStore.getState().hasUnreadMessages).toBe(true);
  const copy = JSON.parse((await storage.getItem(CacheKey.Me)) ?? '');
  expect(copy.data.meQuery).toMatchObject({ ...record, unread_message: true });
});

test.each([
  { days: 13, expirationDurationInSeconds: undefined, firstname: 'Stored' },
  { days: 15, expirationDurationInSeconds: undefined, firstname: 'Maya' },
  { days: 400, expirationDurationInSeconds: 0, firstname: 'Stored' },
])(
  'a stored copy of $days days answers as $firstname, and is renewed',
  async ({ days, firstname, ...options }) => {
    const { client } = await connectToSandbox({ as: 'guest' });
    await client.clearStore();
    const copy = { data: { meQuery: { firstname: 'Stored' } }, timestamp: Date.now() - days * 86_400_000 };
    await storage.setItem(CacheKey.Me, JSON.stringify(copy));

    const request = { client, query: getMe, storageKey: CacheKey.Me, skipReadFromCache: false, ...options };

    expect((await makeCachedQuery(request)).meQuery?.firstname).toBe(firstname);
    await waitFor(async () => expect(await storage.getItem(CacheKey.Me)).toMatch('Maya'));
  },
);
