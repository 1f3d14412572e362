/*
 * Tests how the support chat starts, retries, gives up and recovers when somebody opens it. Fake
 * timers let long waits pass at once and make the durations exact, while the simulator records the
 * calls that reach the kit. The service keeps its state between calls, so it is reset before each
 * test.
 */
import { config } from '@/core/config';
import { network } from '@/platform/network';
import { simulator } from '@/platform/simulator';
import { supportChat } from '@/platform/supportChat';
import { zendeskService } from './zendeskService';

const attempts = () => simulator.calls('supportChat', 'initialize').length;

/** Lets every wait pass, and tells how the call ended and how long it took. */
async function settle(call: Promise<void>) {
  const startedAt = Date.now();
  // Handled before the timers run, so a rejection on the way is caught, and the time is taken when
  // the call ends, not when the last timer has fired.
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
  void zendeskService.initialize();

  // Three calls in all, before, during and after the start, lead to a single `initialize`.
  expect(await settle(zendeskService.openMessagingView())).toEqual({ error: undefined, ms: 3000 });
  await zendeskService.initialize();

  expect(simulator.calls('supportChat').map(({ action }) => action)).toEqual([
    'initialize',
    'openMessagingView',
  ]);
});

test.each([
  {
    when: 'the kit keeps failing',
    arrange: () => simulator.set({ supportChatFailure: 'Invalid channel' }),
    expected: { error: 'Invalid channel', ms: 15_000, attempts: 3 },
  },
  {
    when: 'the host is unknown',
    arrange: () => simulator.set({ supportChatFailure: 'java.net.UnknownHostException' }),
    expected: {
      error: 'Unable to connect to support. Please check your internet connection and try again.',
      ms: 3000,
      attempts: 1,
    },
  },
  {
    when: 'the device is offline',
    arrange: () => jest.spyOn(network, 'reachesInternet').mockResolvedValue(false),
    expected: { error: 'No network connectivity available', ms: 0, attempts: 0 },
  },
  {
    when: 'the build has no key',
    arrange: () => {
      jest.replaceProperty(supportChat, 'needsChannelKey', true);
      jest.replaceProperty(config, 'ZENDESK_ANDROID_CHANNEL', '');
    },
    expected: { error: 'Zendesk channel key is missing', ms: 6000, attempts: 0 },
  },
])('gives up when $when, and starts afresh the next time', async ({ arrange, expected }) => {
  arrange();
  // The spread is evaluated first, so the attempts are counted once the call has ended.
  expect({ ...(await settle(zendeskService.openMessagingView())), attempts: attempts() }).toEqual(expected);
  expect(zendeskService.isReady()).toBe(false);

  // The cause is removed and the recorded calls are cleared, but the service is not reset: it has
  // to recover from its failure by itself.
  jest.restoreAllMocks();
  simulator.reset();
  await settle(zendeskService.openMessagingView());
  expect(simulator.calls('supportChat', 'openMessagingView')).toHaveLength(1);
});
