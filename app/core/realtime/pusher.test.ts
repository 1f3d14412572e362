/*
 * Tests `Pusher` against a client made of mock functions, without a real connection. Covered are
 * channels held and released, events parsed and passed to listeners, failed subscriptions tried
 * again, and what `dispose` clears. The mock reports nothing by itself: the tests hand connection
 * states, events and failures to `Pusher` directly.
 */
import type { ConnectionState } from '@/platform/realtime/types';
import { Pusher } from './pusher';

const ROOM = 'private-room.5';

function setUp(connectionState: ConnectionState = 'CONNECTED') {
  // Makes a new mock for each method, so their calls are counted apart.
  const call = () => jest.fn(async () => {});
  const client = {
    connectionState,
    init: call(),
    connect: call(),
    disconnect: call(),
    subscribe: call(),
    unsubscribe: call(),
    trigger: call(),
    reset: call(),
  };
  return { client, pusher: new Pusher(client) };
}

// These two stay real so that promises can still settle while the clock is faked.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('a channel is subscribed once and left with its last hold; one without holds is never left', () => {
  const { client, pusher } = setUp();
  pusher.channel('private-chat.7');
  expect(pusher.acquireChannel(ROOM)).toBe(pusher.acquireChannel(ROOM));
  // One for each channel: the second hold on the room adds none.
  expect(client.subscribe).toHaveBeenCalledTimes(2);

  pusher.releaseChannel('private-chat.7');
  pusher.releaseChannel(ROOM);
  // The chat channel was never acquired, so releasing it does nothing; the room has one hold left.
  expect(client.unsubscribe).not.toHaveBeenCalled();

  pusher.releaseChannel(ROOM);
  expect(client.unsubscribe.mock.calls).toEqual([[{ channelName: ROOM }]]);
  expect([...pusher.getListeners().keys()]).toEqual(['private-chat.7']);
});

test.each([
  ['parsed, and once', ROOM, '{"user":"2"}', [[{ user: '2' }]]],
  ['without a value when it has no data', ROOM, undefined, [[undefined]]],
  ['not at all when it is not JSON', ROOM, '{oops', []],
  ['not from another channel', 'private-room.6', '{}', []],
])('an event arrives %s', (_, channelName, data, calls) => {
  const { pusher } = setUp();
  const heard = jest.fn();
  pusher.channel(ROOM).listen('.client-typing', heard).listen('.client-typing', heard);
  // The name comes without the dot that the listeners use. Though registered twice, the same
  // callback is called once.
  pusher.onEvent({ channelName, eventName: 'client-typing', data });
  expect(heard.mock.calls).toEqual(calls);
});

test('a failing channel is retried three times, ten seconds apart, and anew by the next connection', async () => {
  const { client, pusher } = setUp();
  pusher.channel(ROOM);
  client.subscribe.mockClear();
  const failAndWait = async () => {
    // No channel name is passed, so it has to be found in the error text.
    pusher.noteSubscriptionFailure(undefined, `authorizer_timeout: ${ROOM} took too long`);
    const before = client.subscribe.mock.calls.length;
    // One millisecond short of ten seconds, then the last one: the retry must not come early.
    await jest.advanceTimersByTimeAsync(9999);
    expect(client.subscribe).toHaveBeenCalledTimes(before);
    await jest.advanceTimersByTimeAsync(1);
  };

  for (let round = 0; round < 5; round++) await failAndWait();
  // The fourth and fifth failures bring no further retry.
  expect(client.subscribe).toHaveBeenCalledTimes(3);

  pusher.onConnectionStateChange('CONNECTED');
  await jest.advanceTimersByTimeAsync(0);
  await failAndWait();
  // 3 from before, 1 from the new connection and 1 retry after the failure that follows it.
  expect(client.subscribe).toHaveBeenCalledTimes(5);
});

test('a failure without a connection waits for one, and is dropped with its channel', async () => {
  const { client, pusher } = setUp('RECONNECTING');
  for (const name of [ROOM, 'private-room.6']) {
    pusher.acquireChannel(name);
    pusher.noteSubscriptionFailure(name, 'refused');
  }
  expect(jest.getTimerCount()).toBe(0);
  pusher.releaseChannel('private-room.6');
  client.subscribe.mockClear();

  pusher.onConnectionStateChange('CONNECTED');
  await jest.advanceTimersByTimeAsync(0);
  expect(client.subscribe.mock.calls).toEqual([[{ channelName: ROOM }]]);
});

test.each(['CONNECTED', 'DISCONNECTED'] as const)(
  'disposing while %s leaves the next user no channel and no retry',
  async (state) => {
    const { client, pusher } = setUp();
    pusher.acquireChannel(ROOM);
    pusher.noteSubscriptionFailure(ROOM, 'refused');
    client.connectionState = state;

    await pusher.dispose();

    expect(jest.getTimerCount()).toBe(0);
    expect(pusher.getListeners().size).toBe(0);
    expect(client.reset).toHaveBeenCalled();
    expect(client.disconnect).toHaveBeenCalled();

    // Nor is a hold left over: released once, the channel is left.
    pusher.acquireChannel(ROOM);
    pusher.releaseChannel(ROOM);
    // With a hold left from before `dispose`, one release would not be enough to unsubscribe.
    expect(client.unsubscribe).toHaveBeenCalledTimes(1);
  },
);
