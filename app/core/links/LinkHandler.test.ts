/*
 * Drives `LinkHandler` with a simulated phone, which emits links, presses and push tokens, and
 * with a sandbox marketplace that receives its requests. One group replaces `handleLink` with a
 * recorder, to see which links reach it, how often and in what order while the app starts. The
 * other follows the push token from its registration to its removal, judged by what the
 * marketplace holds. All tests share the one `LinkHandler`, so its state is put back before each.
 */
import { createNavigationContainerRef } from '@react-navigation/native';
import { connectToSandbox } from '@testing/connectToSandbox';
import { waitFor } from '@testing-library/react-native';
import { endFormerPushes } from '@/core/notifications/formerPushes';
import { cleanUpAccessToken, setAccessToken } from '@/core/session/accessToken';
import { setGhostUserStatus } from '@/core/session/ghostUser';
import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';
import { simulator } from '@/platform/simulator';
import { storage } from '@/platform/storage';
import { deviceOwnersOf } from '../../../sandbox/resolvers/deviceTokens';
import { LinkHandler } from './LinkHandler';

// Without this, a finished sign-in check or a navigation from one test would carry over, and links
// in the next would no longer wait.
beforeEach(() => {
  LinkHandler._clearListeners();
  Object.assign(LinkHandler, {
    navigation: null,
    authBootstrapComplete: false,
  });
  simulator.reset();
});
afterEach(() => jest.restoreAllMocks());

test('a campaign is kept until another link brings one', async () => {
  await LinkHandler.handleLink({ data: { url: 'lagunex://web/about?utm_source=mail' } });
  // This link has no campaign of its own and must not wipe the stored one.
  await LinkHandler.handleLink({ data: { url: 'lagunex://web/about' } });
  expect(await storage.getItem('utm_params')).toMatch('"source":"mail"');
});

describe('what reaches handleLink', () => {
  let handled: (string | undefined)[];
  beforeEach(() => {
    handled = [];
    jest
      .spyOn(LinkHandler, 'handleLink')
      .mockImplementation(async ({ data }) => void handled.push(data?.url));
  });
  const press = (url: string) => simulator.emit('notificationPress', { url });

  test('a link waits for the sign-in check; of those stored while one is handled, the last follows', async () => {
    LinkHandler.storePendingDeepLink('first');
    LinkHandler.markAuthBootstrapComplete();
    // The end of the check opens nothing by itself; `processPendingDeepLink` does.
    expect(handled).toEqual([]);

    // Not awaited yet, so the next two links arrive while 'first' is being handled. There is room
    // for one, and 'third' takes the place of 'second'.
    const processing = LinkHandler.processPendingDeepLink();
    LinkHandler.storePendingDeepLink('second');
    LinkHandler.storePendingDeepLink('third');
    await processing;
    // The link that follows may still be in hand when `processing` resolves, so the flag is
    // awaited too.
    await waitFor(() => expect(LinkHandler.isProcessingPendingDeepLink).toBe(false));
    expect(handled).toEqual(['first', 'third']);
  });

  // Three times means once for each way in: as the initial link, as a stored one and as an
  // incoming one. The links with 0 must be held back on all three.
  test.each([
    ['lagunex://web/invite', 3],
    ['lagunex://web/invite?utm_source=onelink', 3],
    ['https://lagunex.onelink.test/s', 0],
    ['lagunex://safepay?payment_intent=1', 0],
    ['lagunex://stripe-redirect', 0],
  ])('%s, as the initial, a stored and an incoming link: %i times', async (url, times) => {
    simulator.set({ initialLink: url });
    LinkHandler.markAuthBootstrapComplete();
    await LinkHandler.initListeners();
    // The second call must neither take the initial link again nor listen twice, or the count
    // would exceed 3.
    await LinkHandler.initListeners();

    await LinkHandler.processPendingDeepLink();
    LinkHandler.storePendingDeepLink(url);
    simulator.emit('link', url);
    // Nothing is awaited after storing and emitting, so both links must be handled within those
    // calls.
    expect(handled).toEqual(Array(times).fill(url));
  });

  test('a link that is pressed while the app starts is opened once it can be', async () => {
    // Has to run before the link is emitted, as `initListeners` comes too late for it.
    LinkHandler.keepEarlyLinks();
    simulator.emit('link', 'early');
    LinkHandler.markAuthBootstrapComplete();
    await LinkHandler.initListeners();
    expect(handled).toEqual([]);

    await LinkHandler.processPendingDeepLink();
    simulator.emit('link', 'later');
    expect(handled).toEqual(['early', 'later']);
  });

  test('every press is handled once and in order, at whichever step of a start or a restart it comes', async () => {
    LinkHandler.setPreInitializationListener(
      localNotifications.onForegroundEvent(LinkHandler.addPreInitializationNotification),
    );
    press('early');
    // A delivery is no press and must leave no trace in the final list.
    simulator.emit('notificationDelivered', { url: 'only delivered' });
    // Without a navigation there is nowhere to go, so the early press has to stay in waiting.
    LinkHandler.setNavigation();
    expect(handled).toEqual([]);

    // The second run repeats the start without a reset, as a restart does. 'early' must not come
    // again, and no press may be handled by both the old and the new listeners.
    for (const run of [1, 2]) {
      LinkHandler.setNavigation({ navigation: createNavigationContainerRef() });
      expect(handled[0]).toBe('early');
      press(`checking ${run}`);
      await LinkHandler.initListeners();
      press(`registering ${run}`);
      await LinkHandler.initNotifications();
      press(`live ${run}`);
    }
    expect(handled.join()).toBe('early,checking 1,registering 1,live 1,checking 2,registering 2,live 2');
  });
});

describe('the push token', () => {
  async function signIn() {
    const { marketplace } = await connectToSandbox({ as: 'guest' });
    simulator.set({ pushPermission: 'authorized', pushToken: 'phone' });
    // A function, so that each call reads what the marketplace holds at that time.
    return { marketplace, registered: () => [...deviceOwnersOf(marketplace.world).keys()] };
  }

  test.each([
    ['provisional permission', () => simulator.set({ pushPermission: 'provisional' })],
    ['denied permission', () => simulator.set({ pushPermission: 'denied' })],
    ['a support sign-in', () => setGhostUserStatus(true)],
    ['no token', () => simulator.set({ pushTokenFailure: 'No service' })],
    ['a failing kit', () => jest.spyOn(push, 'checkPermission').mockRejectedValue(new Error('Broken'))],
  ])('is not registered with %s', async (_, arrange) => {
    const { registered } = await signIn();
    // Comes after `signIn`, which would otherwise set the permission and the token back to working
    // ones.
    await arrange();
    await LinkHandler.handleDeviceToken();
    expect(registered()).toEqual([]);
  });

  test('is asked for at each registration; the stored one stands in when the push service fails', async () => {
    const { marketplace, registered } = await signIn();
    await LinkHandler.handleDeviceToken();
    simulator.set({ pushToken: 'second' });
    await LinkHandler.handleDeviceToken();
    expect(registered()).toEqual(['phone', 'second']);

    // With the marketplace emptied and the push service failing, 'second' can only come from the
    // phone's own storage.
    deviceOwnersOf(marketplace.world).clear();
    simulator.set({ pushTokenFailure: 'No service' });
    await LinkHandler.handleDeviceToken();
    expect(registered()).toEqual(['second']);
  });

  test('that comes only after a change of account is not registered for the next one', async () => {
    const { marketplace, fetch } = await connectToSandbox({ as: 'guest' });
    simulator.set({ pushPermission: 'authorized' });
    // The account changes while the token is awaited. The calls so far are then cleared, so that
    // any later one would be an attempt to register 'late' for the host.
    jest.spyOn(push, 'getToken').mockImplementation(async () => {
      await cleanUpAccessToken();
      await setAccessToken({ accessToken: marketplace.signIn('host') });
      fetch.mockClear();
      return 'late';
    });

    await LinkHandler.handleDeviceToken();
    // Shows that the token was asked for at all; otherwise the absence of requests would prove
    // nothing.
    expect(push.getToken).toHaveBeenCalled();
    expect(fetch).not.toHaveBeenCalled();
  });

  test.each<[string, (marketplace: Awaited<ReturnType<typeof signIn>>['marketplace']) => unknown]>([
    ['none is stored', () => storage.removeItem('fcmToken')],
    ['the push service fails', () => simulator.set({ pushTokenFailure: 'No service' })],
    [
      'it has changed since, and the new one could not be registered',
      (marketplace) => {
        simulator.set({ pushToken: 'second' });
        // The phone now has 'second' while the marketplace still knows 'phone', so the sign-out
        // must remove the token that was last registered, not the newest.
        marketplace.faults.fail({ operation: 'updateDeviceToken', times: 1 });
        return LinkHandler.handleDeviceToken();
      },
    ],
  ])('is removed at sign-out also when %s', async (_, arrange) => {
    const { marketplace, registered } = await signIn();
    await LinkHandler.handleDeviceToken();
    await arrange(marketplace);
    // Makes sure that the arrangement itself removed nothing, so the empty list below is due to
    // `removeDeviceToken`.
    expect(registered()).toEqual(['phone']);

    await LinkHandler.removeDeviceToken();
    expect(registered()).toEqual([]);
  });

  test('that a sign-out could not remove is removed later, unless the phone is registered again by then', async () => {
    const { marketplace, registered } = await signIn();
    async function signOutInVain() {
      await LinkHandler.handleDeviceToken();
      // Fails only once, so that the later attempt by `endFormerPushes` can succeed.
      marketplace.faults.fail({ operation: 'removeDeviceToken', times: 1 });
      await LinkHandler.removeDeviceToken();
      expect(registered()).toEqual(['phone']);
    }
    await signOutInVain();
    await endFormerPushes();
    expect(registered()).toEqual([]);

    await signOutInVain();
    // Registering the same token again must cancel the removal still owed, or `endFormerPushes`
    // would cut off a phone that is in use.
    await LinkHandler.handleDeviceToken();
    await endFormerPushes();
    expect(registered()).toEqual(['phone']);
  });
});
