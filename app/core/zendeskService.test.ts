/*
 * Runs `zendeskService` against the simulated kit and checks which calls reach it, in what order
 * and after how long. Fake timers let waits of seconds pass at once, and `settle` turns an outcome
 * and its duration into a plain value. Service and simulator have separate resets, so a test can
 * restart the service and see what outlasts that.
 */
import { network } from '@/platform/network';
import { simulator } from '@/platform/simulator';
import { supportChat } from '@/platform/supportChat';
import { config } from './config';
import { handleLogout } from './session/handleLogout';
import { type User, userStore } from './stores/userStore';
import { NO_CONNECTION, zendeskService } from './zendeskService';

const calls = () => simulator.calls('supportChat').map(({ action }) => action);
const attempts = () => simulator.calls('supportChat', 'initialize').length;

/** Lets every wait pass, and tells how the call ended and how long it took. */
async function settle(call: Promise<void>) {
  const startedAt = Date.now();
  // Both handlers are attached before the timers run, so a rejection on the way is not left
  // unhandled, and `ms` is taken when the call ends, not when the timers run out.
  const outcome = call.then(
    () => ({ error: undefined, ms: Date.now() - startedAt }),
    (error: Error) => ({ error: error.message, ms: Date.now() - startedAt }),
  );
  await jest.runAllTimersAsync();
  return outcome;
}

beforeEach(() => {
  jest.useFakeTimers();
  simulator.reset();
  zendeskService.reset();
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('opening the chat joins the start that is under way', async () => {
  // Not awaited, so the start is still running when the chat is opened; the single `initialize`
  // below shows that it was shared.
  void zendeskService.initialize();

  expect(await settle(zendeskService.openMessagingView())).toEqual({ error: undefined, ms: 3000 });
  await zendeskService.initialize();

  expect(calls()).toEqual(['initialize', 'openMessagingView']);
});

describe('the conversation of somebody who signs out', () => {
  const openAs = (id: string) => {
    userStore.setState({ user: { id } as User });
    return settle(zendeskService.openMessagingView());
  };

  afterEach(() => zendeskService.endSession());

  test('ends at once', async () => {
    await openAs('1');
    handleLogout();
    await openAs('2');
    expect(calls()).toEqual(['initialize', 'openMessagingView', 'logout', 'openMessagingView']);
  });

  test('is not shown to the next user when it could not be ended, not even after a restart', async () => {
    await openAs('1');
    simulator.set({ supportChatFailure: 'No connection' });
    handleLogout();
    expect(await openAs('2')).toMatchObject({ error: 'No connection' });
    // The second `logout` is the retry when user 2 opens the chat; as it fails too, no view is
    // opened.
    expect(calls()).toEqual(['initialize', 'openMessagingView', 'logout', 'logout']);

    simulator.reset();
    zendeskService.reset();
    // Before the kit has started this calls nothing; the `logout` still owed follows the next
    // `initialize`, once for two openings.
    await zendeskService.endSession();
    expect(calls()).toEqual([]);
    await openAs('2');
    await openAs('2');
    expect(calls()).toEqual(['initialize', 'logout', 'openMessagingView', 'openMessagingView']);
  });
});

test.each([
  {
    when: 'the kit keeps failing',
    arrange: () => simulator.set({ supportChatFailure: 'Invalid channel' }),
    expected: { error: 'Invalid channel', ms: 15_000, attempts: 3 },
  },
  {
    when: 'the host is unknown',
    // Not tried again: one attempt in 3000 ms, against three in 15,000 above.
    arrange: () => simulator.set({ supportChatFailure: 'java.net.UnknownHostException' }),
    expected: { error: NO_CONNECTION, ms: 3000, attempts: 1 },
  },
  {
    when: 'the device is offline',
    arrange: () => jest.spyOn(network, 'reachesInternet').mockResolvedValue(false),
    expected: { error: NO_CONNECTION, ms: 0, attempts: 0 },
  },
  {
    when: 'the build has no key',
    arrange: () => {
      jest.replaceProperty(supportChat, 'needsChannelKey', true);
      jest.replaceProperty(config, 'ZENDESK_ANDROID_CHANNEL', '');
    },
    expected: { error: 'Zendesk channel key is missing', ms: 0, attempts: 0 },
  },
])('gives up when $when, and starts afresh the next time', async ({ arrange, expected }) => {
  arrange();
  // `attempts()` stands after the awaited spread, so it counts once the call has ended.
  expect({ ...(await settle(zendeskService.openMessagingView())), attempts: attempts() }).toEqual(expected);
  expect(zendeskService.isReady()).toBe(false);

  // `zendeskService` itself is not reset, so the second opening shows that a failed start does not
  // block the next.
  jest.restoreAllMocks();
  simulator.reset();
  await settle(zendeskService.openMessagingView());
  expect(simulator.calls('supportChat', 'openMessagingView')).toHaveLength(1);
});
